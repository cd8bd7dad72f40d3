import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { SingleCheckBox } from './SingleCheckBox'

interface CheckBoxItem {
  title: string
  selected: boolean
}

interface MultipleCheckBoxProps<Item extends CheckBoxItem> {
  items: readonly Item[]
  /** Called with the pressed item. The caller updates the list. */
  onSelectItems: (item: Item, index: number) => void
  /** Width of the group, which has two columns. */
  widthSize: number
  disabled?: boolean
  singleCheckBoxTitleStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** Checkboxes in two columns. */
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
