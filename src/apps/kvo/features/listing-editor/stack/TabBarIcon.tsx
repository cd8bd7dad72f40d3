import type { ColorValue, StyleProp, TextStyle } from 'react-native'
import { type GlyphName, IconDorvelle } from '../../../kit/icons/IconDorvelle'

interface TabBarIconProps {
  name: GlyphName
  color?: ColorValue
  style?: StyleProp<TextStyle>
}

export const TabBarIcon = ({ name, color, style }: TabBarIconProps) => (
  <IconDorvelle name={name} style={[style, { color }]} />
)
