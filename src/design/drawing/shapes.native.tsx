import type { ComponentProps, ComponentType, PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Defs as Definitions, Svg as Root } from 'react-native-svg'

/** What drawings of several shapes are made of. Browsers draw it themselves, without the drawing library. */
export { Circle, ClipPath, G, LinearGradient, Mask, Path, Rect, Stop } from 'react-native-svg'

// The library's types forget what stands in definitions, and that a style may be a list.
export const Defs = Definitions as ComponentType<PropsWithChildren>
export const Svg = Root as ComponentType<Omit<ComponentProps<typeof Root>, 'style'> & { style?: StyleProp<ViewStyle> }>
