import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'
import { Label } from './Label'
import { Selector, type SelectorProps } from './Selector'

interface SearchSelectorProps
  extends Pick<SelectorProps, 'displayText' | 'displayTextStyle' | 'isDropDown' | 'hideIcon' | 'disabled'> {
  label: string
  labelStyle?: StyleProp<TextStyle>
  mandatory?: boolean
  description?: string
  onPressSelector: () => void
  style?: StyleProp<ViewStyle>
}

/** A field that opens a search screen to choose its value. */
export const SearchSelector = ({
  label,
  labelStyle,
  mandatory = false,
  description = '',
  onPressSelector,
  displayTextStyle,
  style,
  ...selector
}: SearchSelectorProps) => (
  <View style={[styles.field, style]}>
    <Label text={label} textStyle={labelStyle} mandatory={mandatory} />
    {description ? <Text style={styles.description}>{description}</Text> : null}
    <Selector
      {...selector}
      label={label}
      displayTextStyle={[selector.disabled && styles.disabled, displayTextStyle]}
      onPress={onPressSelector}
    />
  </View>
)

const styles = StyleSheet.create({
  field: { gap: 8 },
  description: { ...Fonts.weight300_14, color: Colors.labelDescription },
  disabled: { color: Colors.placeholder }
})
