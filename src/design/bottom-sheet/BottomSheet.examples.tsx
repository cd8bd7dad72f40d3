import { useRef, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { examples } from '../catalogue/Examples'
import { Text } from '../packages/core'
import * as insights from '../packages/insights/BottomSheet'
import { Button } from '../packages/insights/Button'
import * as listingCreation from '../packages/listing-creation/BottomSheet'
import type { BottomSheetHandle, BottomSheetProps } from './createBottomSheet'

const states = ['Johor', 'Kedah', 'Kelantan', 'Melaka', 'Negeri Sembilan', 'Pahang', 'Penang', 'Perak', 'Selangor']

type Parts = Pick<typeof listingCreation, 'BottomSheet'>

export default examples<Parts>('Bottom sheet', { listingCreation, insights }, ({ BottomSheet }) => {
  const Sheet = ({ title = 'State', footer, ...rest }: BottomSheetProps & { title?: string; footer?: boolean }) => {
    const sheet = useRef<BottomSheetHandle>(null)
    const [state, setState] = useState('Choose a state')
    const [dismissals, setDismissals] = useState(0)
    const close = () => sheet.current?.close()
    const choose = (name: string) => {
      setState(name)
      close()
    }
    return (
      <>
        <Button type="secondary" size="medium" onPress={() => sheet.current?.open()}>
          <Button.Text>{state}</Button.Text>
        </Button>
        <Text typography="caption/xs">Dismissed {dismissals} times</Text>
        <BottomSheet ref={sheet} snapHeight={400} onDismiss={() => setDismissals(dismissals + 1)} {...rest}>
          <BottomSheet.Header title={title} onPressIcon={close} />
          <BottomSheet.Body>
            <ScrollView>
              {states.map(name => (
                <Text key={name} role="button" style={styles.row} onPress={() => choose(name)}>
                  {name}
                </Text>
              ))}
            </ScrollView>
          </BottomSheet.Body>
          {footer && <BottomSheet.Footer>{<Text style={styles.row}>The foot of the sheet</Text>}</BottomSheet.Footer>}
        </BottomSheet>
      </>
    )
  }

  return {
    'A choice': () => <Sheet />,
    'With a footer, half of the window': () => <Sheet footer snapHeight="50%" />,
    'Buttons side by side': () => <Sheet footer isHorizontal />,
    'Full screen': () => <Sheet footer isFullScreen />,
    'Higher than the window': () => (
      <Sheet footer snapHeight={5000} title="A title that is much longer than the row in which it stands" />
    ),
    'Only its own buttons close it': () => <Sheet isDraggable={false} pressMaskToDismiss={false} />
  }
})

const styles = StyleSheet.create({ row: { padding: 16 } })
