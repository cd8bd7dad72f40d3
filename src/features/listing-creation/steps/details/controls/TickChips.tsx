import type { Glyph } from '@vimble/icon/Glyph'
import { AsteriskPlaceholderOutline } from '@vimble/icons/AsteriskPlaceholderOutline'
import { useVimble } from '@vimble/packages/listing-creation'
import { MultiChips } from '@vimble/packages/listing-creation/MultiChips'
import { StyleSheet, View } from 'react-native'
import type { Option } from '../../../fields/unit-details/options'

interface TickChipsProps {
  /** Prefix of the test IDs. */
  id: string
  /** Accessibility label of the group. */
  name: string
  options: readonly (Option & { icon?: Glyph })[]
  chosen: readonly string[]
  disabled: boolean
  onTick: (choice: { code: string; checked: boolean }) => unknown
}

/** Chips with multiple selection. */
export function TickChips({ id, name, options, chosen, disabled, onTick }: TickChipsProps) {
  const gap = useVimble().spacing('x3')
  return (
    <View role="group" aria-label={name} style={[styles.row, { gap }]}>
      {options.map(({ code, description, icon: Icon }) => (
        <MultiChips
          key={code}
          testID={`${id}-chip-${code}`}
          checked={chosen.includes(code)}
          disabled={disabled}
          onSelectionChange={({ checked }) => onTick({ code, checked: !checked })}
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
