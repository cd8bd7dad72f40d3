import { useVimble } from '@vimble/packages/listing-creation'
import { Chip } from '@vimble/packages/listing-creation/Chip'
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { type TextKey, useTexts } from '../../../texts/useTexts'
import { FieldBox } from '../../frame/FieldBox'
import { FieldLabel } from '../../frame/FieldLabel'
import type { FieldCheck } from '../../frame/FieldProps'

interface ChipsEntryProps {
  /** Prefix of the test IDs. */
  id: string
  label: TextKey
  options: readonly { code: string; description: string }[]
  value: string | null | undefined
  onSelect: (code: string) => unknown
  isEditable: boolean
  isOptional?: boolean
  check?: FieldCheck
}

/** When all chips are disabled, they look the same, so highlight the selected one. */
const lockedSelectionStyle = { typography: 'label/s', color: 'text/active/primary' } as const

/** A question with a few options, shown as chips. `onSelect` is also called when the selected chip is pressed again. */
export function ChipsEntry(props: ChipsEntryProps) {
  const { id, label, options, value, onSelect, isEditable, isOptional, check } = props
  const t = useTexts()
  const gap = useVimble().spacing('x3')
  const labelID = useId()
  return (
    <FieldBox check={check} errorTestID={`${id}-input-error-message`} errorText={t('empty_error', { type: t(label) })}>
      <FieldLabel nativeID={labelID} testID={`${id}-label`} isOptional={isOptional}>
        {t(label)}
      </FieldLabel>
      <View role="group" aria-labelledby={labelID} style={[styles.chips, { gap }]}>
        {options.map(({ code, description }) => (
          <Chip
            key={code}
            active={code === value}
            disabled={!isEditable}
            onPress={() => onSelect(code)}
            testID={`${id}-option-${code}`}
          >
            <Chip.Text {...(!isEditable && code === value && lockedSelectionStyle)}>{description}</Chip.Text>
          </Chip>
        ))}
      </View>
    </FieldBox>
  )
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap' } })
