import type { ReactElement, SVGProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
// @ts-expect-error: only exists in browsers. A named import doesn't load the whole library.
import { StyleSheet, unstable_createElement } from 'react-native'

const createElement: (tag: string, props: object) => ReactElement = unstable_createElement

interface RootProps
  extends Pick<
    SVGProps<SVGSVGElement>,
    'width' | 'height' | 'viewBox' | 'preserveAspectRatio' | 'fill' | 'aria-hidden' | 'children'
  > {
  style?: StyleProp<ViewStyle>
}

export const Svg = ({ style, ...rest }: RootProps) =>
  createElement('svg', { 'aria-hidden': true, fill: 'none', ...rest, style: [styles.drawing, style] })

export const Circle = 'circle'
export const ClipPath = 'clipPath'
export const Defs = 'defs'
export const G = 'g'
export const LinearGradient = 'linearGradient'
export const Mask = 'mask'
export const Path = 'path'
export const Rect = 'rect'
export const Stop = 'stop'

// As on phones, a long text next to the drawing must not squeeze it.
const styles = StyleSheet.create({ drawing: { flexShrink: 0 } })
