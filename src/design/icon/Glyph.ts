import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface GlyphProps {
  fill?: string
  width?: number
  height?: number
  id?: string
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** An icon of the icon set. */
export type Glyph = ComponentType<GlyphProps>
