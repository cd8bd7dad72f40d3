import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

interface LabelProps {
  text: string
  type?: 'subtitle' | 'filter' | 'light'
  mandatory?: boolean
  showAsterisk?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export const Label = ({
  text,
  type,
  mandatory = false,
  showAsterisk = true,
  disabled = false,
  style,
  textStyle
}: LabelProps) => (
  <View style={[styles.row, style]}>
    <Text style={[labelStyles[type ?? 'standard'], disabled && type !== 'filter' && labelStyles.disabled, textStyle]}>
      {text}
      {mandatory && showAsterisk ? <Text style={styles.asterisk}>*</Text> : null}
    </Text>
  </View>
)

export const labelStyles = StyleSheet.create({
  subtitle: { ...Fonts.weight700_18, lineHeight: 24, color: Colors.text },
  filter: { ...Fonts.weight700_14, lineHeight: 24, color: Colors.black87 },
  light: { ...Fonts.weight300_16, lineHeight: 24, color: Colors.white },
  standard: { ...Fonts.weight500_16, lineHeight: 24, color: Colors.label },
  disabled: { color: Colors.black38 }
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  asterisk: { ...Fonts.weight500_16, color: Colors.error }
})
