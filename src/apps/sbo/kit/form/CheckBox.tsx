import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { SingleCheckBox } from './SingleCheckBox'

interface PressedItem {
  /** Index of the item. */
  id: number
  title: string
  /** Whether the item was selected before the press. */
  selected: boolean
}

interface CheckBoxProps {
  values: readonly string[]
  selectedIndices: readonly number[]
  /** Called with the new list of selected indexes and the pressed item. */
  onSelectItems: (selectedIndices: number[], pressed: PressedItem) => void
  /** Width of the whole group of checkboxes, which has two columns. */
  width?: number
  itemStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** A group of checkboxes. The agent can select several. */
export function CheckBox({
  values,
  selectedIndices,
  onSelectItems,
  width,
  itemStyle,
  titleStyle,
  disabled,
  style
}: CheckBoxProps) {
  const press = (id: number, title: string) => {
    const selected = selectedIndices.includes(id)
    const others = selectedIndices.filter(index => index !== id)
    onSelectItems(selected ? others : [...others, id], { id, title, selected })
  }
  return (
    <View style={[styles.group, style]}>
      {values.map((title, index) => (
        <SingleCheckBox
          key={title}
          title={title}
          checked={selectedIndices.includes(index)}
          disabled={disabled}
          onChangeValue={() => press(index, title)}
          style={[width !== undefined && values.length > 1 && { width: width / 2 }, itemStyle]}
          titleStyle={titleStyle}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ group: { flexDirection: 'row', flexWrap: 'wrap' } })
