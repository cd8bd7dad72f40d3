import { MinusSmallOutline } from '@vimble/icons/MinusSmallOutline'
import { PlusAddSmallOutline } from '@vimble/icons/PlusAddSmallOutline'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { RoundButton } from '@vimble/packages/listing-creation/Button'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '../../../texts/useTexts'

interface CounterRowProps {
  /** Accessibility label of the counter. */
  name: string
  label: ReactElement
  text: string | undefined
  canMinus: boolean
  canPlus: boolean
  onMinus: () => void
  onPlus: () => void
  testID?: string
  minusTestID?: string
  plusTestID?: string
}

/** A label, and a count between two buttons. If there isn't enough space, they wrap below the label. */
export function CounterRow({ name, label, text, canMinus, canPlus, onMinus, onPlus, ...ids }: CounterRowProps) {
  const t = useTexts()
  const gap = useVimble().spacing('x2')
  return (
    <View testID={ids.testID} style={[styles.row, { gap }]}>
      <View style={styles.label}>{label}</View>
      <View role="group" aria-label={name} style={[styles.counter, { gap }]}>
        <RoundButton
          small
          aria-label={t('fewer', { name })}
          testID={ids.minusTestID}
          disabled={!canMinus}
          onPress={onMinus}
        >
          <MinusSmallOutline />
        </RoundButton>
        <Text typography="body/xs" role="status" aria-live="polite" style={styles.text}>
          {text}
        </Text>
        <RoundButton
          small
          aria-label={t('more', { name })}
          testID={ids.plusTestID}
          disabled={!canPlus}
          onPress={onPlus}
        >
          <PlusAddSmallOutline />
        </RoundButton>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  label: { flexGrow: 3, flexShrink: 1, flexBasis: 0, minWidth: 120 },
  counter: {
    flexGrow: 2,
    flexShrink: 1,
    flexBasis: 0,
    minWidth: 148,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between'
  },
  text: { flexShrink: 1, textAlign: 'center' }
})
