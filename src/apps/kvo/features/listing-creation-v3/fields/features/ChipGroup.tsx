import { injectViewId } from '@platform/react/injectViewId'
import type { Glyph } from '@vimble/icon/Glyph'
import { Icon } from '@vimble/packages/listing-creation'
import { Chip } from '@vimble/packages/listing-creation/Chip'
import { StyleSheet, View } from 'react-native'
import { DEFAULT_ICON, SELECTED_ICON, unitFeaturesIcons } from './unitFeaturesIcons'

interface ChipItem {
  id: string
  text: string
  icon?: string
}

interface ChipGroupProps {
  /** Accessible name of the group. */
  label?: string
  items: readonly ChipItem[]
  selectedItems: readonly string[]
  /** Called with the IDs of all selected chips. */
  onChipPress: (selectedItems: string[]) => void
  showIcon?: boolean
  disabled?: boolean
  dataAutomationId: string
}

const iconOf = ({ id, icon = id }: ChipItem, isSelected: boolean): Glyph =>
  isSelected ? SELECTED_ICON : (unitFeaturesIcons[icon] ?? DEFAULT_ICON)

/** Chips for selecting several options. */
export function ChipGroup(props: ChipGroupProps) {
  const { label, items, selectedItems, onChipPress, showIcon = true, disabled, dataAutomationId } = props
  return (
    <View role="group" aria-label={label} style={styles.row}>
      {items.map(item => {
        const isSelected = selectedItems.includes(item.id)
        const others = selectedItems.filter(id => id !== item.id)
        return (
          <Chip
            key={item.id}
            {...injectViewId(`${dataAutomationId}-chip-${item.id}`)}
            active={isSelected}
            disabled={disabled}
            onPress={() => onChipPress(isSelected ? others : [...others, item.id])}
          >
            {showIcon && (
              <Icon
                icon={iconOf(item, isSelected)}
                width={16}
                height={16}
                color={isSelected ? 'icon/static/primary' : 'icon/active/primary'}
              />
            )}
            <Chip.Text>{item.text}</Chip.Text>
          </Chip>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } })
