import { examples } from '@vimble/catalogue/Examples'
import { Text } from '@vimble/packages/kelvaro'
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '../button/Button'
import { Sample } from '../examples/Sample'
import { useMenu } from '../menu/useMenu'
import { BottomModalView } from './BottomModalView'
import { BottomModalWrapper } from './BottomModalWrapper'

const districts = Array.from({ length: 40 }, (_, index) => `District ${index + 1}`)

function Titled({ rows }: { rows: number }) {
  const [isVisible, setVisible] = useState(false)
  const [isSure, setSure] = useState(false)
  const menu = useMenu()
  const hide = () => setVisible(false)
  return (
    <>
      <Button title={{ name: `${rows} districts` }} onPress={() => setVisible(true)} />
      <BottomModalView title="เลือกเขตที่อยู่ใกล้สถานีรถไฟฟ้า" isVisible={isVisible} onClosePress={hide} onDismiss={hide}>
        <Button title={{ name: 'Remove' }} onPress={() => setSure(true)} />
        <Button
          title={{ name: 'Menu' }}
          type="textonly"
          onPress={() => menu.show({ items: [{ title: 'Call the owner' }] })}
        />
        {districts.slice(0, rows).map(name => (
          <Text key={name} role="button" style={{ paddingVertical: 8 }} onPress={hide}>
            {name}
          </Text>
        ))}
      </BottomModalView>
      <BottomModalView
        title="Are you sure?"
        isVisible={isSure}
        onClosePress={() => setSure(false)}
        onDismiss={() => setSure(false)}
      >
        <Text>It cannot be brought back.</Text>
      </BottomModalView>
    </>
  )
}

function Bare() {
  const [isVisible, setVisible] = useState(false)
  return (
    <>
      <Button title={{ name: 'Bare sheet' }} onPress={() => setVisible(true)} />
      <BottomModalWrapper
        isVisible={isVisible}
        onDismiss={() => setVisible(false)}
        contentStyle={{ padding: 16, gap: 8, backgroundColor: 'white' }}
      >
        <Text>Newest first</Text>
        <Text>Oldest first</Text>
      </BottomModalWrapper>
    </>
  )
}

export default examples('Kit: bottom modals', { kelvaro: { Button } }, () => ({
  'With a title': (
    <Sample>
      <Titled rows={3} />
      <Titled rows={40} />
    </Sample>
  ),
  Bare: (
    <Sample>
      <View>
        <Bare />
      </View>
    </Sample>
  )
}))
