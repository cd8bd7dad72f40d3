import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import type { GlyphName } from './icons/GlyphName'
import { Icon } from './icons/Icon'
import { Colors } from './styles/Colors'
import { Fonts } from './styles/Fonts'
import { Text } from './text/Text'

interface FeatureTagProps {
  iconName?: GlyphName
  value?: string | number | null
  iconStyle?: StyleProp<TextStyle>
  valueStyle?: StyleProp<TextStyle>
}

/** An icon with a value, such as the number of bedrooms. */
export const FeatureTag = ({ iconName, value, iconStyle, valueStyle }: FeatureTagProps) =>
  value || iconName ? (
    <View style={styles.row}>
      {iconName ? <Icon iconName={iconName} style={[styles.icon, iconStyle]} /> : null}
      <Text style={[styles.value, valueStyle]}>{value}</Text>
    </View>
  ) : null

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { fontSize: 14, color: Colors.badgeGray },
  value: { ...Fonts.weight300_14, marginHorizontal: 10, color: Colors.badgeGray }
})
