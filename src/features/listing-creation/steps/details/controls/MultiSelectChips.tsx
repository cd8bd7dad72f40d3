import type { Glyph } from '@vimble/icon/Glyph'
import { AsteriskPlaceholderOutline } from '@vimble/icons/AsteriskPlaceholderOutline'
import { useVimble } from '@vimble/packages/listing-creation'
import { MultiChips } from '@vimble/packages/listing-creation/MultiChips'
import { StyleSheet, View } from 'react-native'
import type { Option } from '../../../fields/unit-details/options'

interface MultiSelectChipsProps {
  /** Prefix of the test IDs. */
  id: string
  /** Accessibility label of the group. */
  name: string
  options: readonly (Option & { icon?: Glyph })[]
  selected: readonly string[]
  disabled: boolean
  onToggle: (choice: { code: string; checked: boolean }) => unknown
}

export function MultiSelectChips({ id, name, options, selected, disabled, onToggle }: MultiSelectChipsProps) {
  const gap = useVimble().spacing('x3')
  return (
    <View role="group" aria-label={name} style={[styles.row, { gap }]}>
      {options.map(({ code, description, icon: Icon }) => (
        <MultiChips
          key={code}
          testID={`${id}-chip-${code}`}
          checked={selected.includes(code)}
          disabled={disabled}
          onSelectionChange={({ checked }) => onToggle({ code, checked: !checked })}
        >
          {Icon && Icon !== AsteriskPlaceholderOutline && (
            <MultiChips.Icon>
              <Icon />
            </MultiChips.Icon>
          )}
          <MultiChips.Label>{description}</MultiChips.Label>
        </MultiChips>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } })
