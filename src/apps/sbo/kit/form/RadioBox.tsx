import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { Icon } from '../icons/Icon'
import { Touchable } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

interface RadioBoxProps {
  checked: boolean
  title: string
  onChangeValue: () => void
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  iconStyle?: StyleProp<TextStyle>
}

export const RadioBox = ({ checked, title, onChangeValue, style, titleStyle, iconStyle }: RadioBoxProps) => (
  <Touchable role="radio" aria-checked={checked} onPress={onChangeValue} style={[styles.row, style]}>
    <Icon
      iconName={checked ? 'radiobox_marked' : 'radiobox_blank'}
      style={[styles.glyph, checked && styles.checked, iconStyle]}
    />
    <Text style={[styles.title, titleStyle]}>{title}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  glyph: { fontSize: 20, color: Colors.borderColor },
  checked: { color: Colors.primaryBrandingColor },
  title: { ...Fonts.weight300_16, flex: 1, marginLeft: 12, color: Colors.text }
})
