import { useVimble } from '@vimble/packages/kelvaro'
import { Chip } from '@vimble/packages/kelvaro/Chip'
import { StyleSheet, View } from 'react-native'
import type { FilterDefinition } from '../model/filterConfig'

interface ChipFilterProps {
  options: NonNullable<FilterDefinition['options']>
  selectedValues: string[]
  /** Called with a single value unless `multiSelect` is set. */
  onSelectionChange: (values: string[]) => void
  multiSelect?: boolean
  /** Called when the agent presses a chip, before the selection changes. */
  onReset?: () => void
}

export function ChipFilter({
  options,
  selectedValues,
  onSelectionChange,
  multiSelect = false,
  onReset
}: ChipFilterProps) {
  const { spacing } = useVimble()
  const press = (value: string) => {
    onReset?.()
    if (!multiSelect) return onSelectionChange([value])
    const others = selectedValues.filter(other => other !== value)
    onSelectionChange(others.length < selectedValues.length ? others : [...others, value])
  }
  return (
    <View style={[styles.row, { gap: spacing('x2') }]}>
      {options.map(({ id, value, label }) => (
        <Chip key={id} active={selectedValues.includes(value)} onPress={() => press(value)}>
          <Chip.Text>{label}</Chip.Text>
        </Chip>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } })
