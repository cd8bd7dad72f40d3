import type { ComponentType, PropsWithChildren } from 'react'
import { Defs as Definitions } from 'react-native-svg'

/** What drawings of several shapes are made of. Browsers draw it themselves, without the drawing library. */
export { Circle, ClipPath, G, LinearGradient, Mask, Path, Rect, Stop, Svg } from 'react-native-svg'

// The library's types forget what stands in it.
export const Defs = Definitions as ComponentType<PropsWithChildren>
