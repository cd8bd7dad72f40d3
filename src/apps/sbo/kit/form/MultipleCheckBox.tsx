import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { SingleCheckBox } from './SingleCheckBox'

interface CheckBoxItem {
  title: string
  selected: boolean
}

interface MultipleCheckBoxProps<Item extends CheckBoxItem> {
  items: readonly Item[]
  /** The caller keeps the list, and turns what was pressed. */
  onSelectItems: (item: Item, index: number) => void
  /** The room of the whole group: two items share it. */
  widthSize: number
  disabled?: boolean
  singleCheckBoxTitleStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** Check boxes in two columns. */
export const MultipleCheckBox = <Item extends CheckBoxItem>({
  items,
  onSelectItems,
  widthSize,
  disabled,
  singleCheckBoxTitleStyle,
  style
}: MultipleCheckBoxProps<Item>) => (
  <View style={[styles.group, style]}>
    {items.map((item, index) => (
      <SingleCheckBox
        key={item.title}
        title={item.title}
        checked={item.selected}
        disabled={disabled}
        onChangeValue={() => onSelectItems(item, index)}
        style={[styles.item, { width: widthSize / 2 }]}
        titleStyle={singleCheckBoxTitleStyle}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { marginVertical: 8 }
})
