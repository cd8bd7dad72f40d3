/*
 * Builds a medal from filled circles, painted from largest to smallest so that each leaves a ring
 * of the previous one visible.
 */
import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Circle, Path, Svg } from '@vimble/drawing/shapes'

/**
 * Exactly eight colours, in painting order.
 */
type Colours = readonly [string, string, string, string, string, string, string, string]

/** Creates a medal of concentric rings. One half of each ring is lighter than the other. */
export const rankMedal = ([edge, rim, band, shade, light, groove, face, gleam]: Colours, top = 0) => {
  const centre = { cx: 36, cy: 36 - top }
  // Right half of a disc: radius 30.5 with `top` 0 runs from y 5.5 to 66.5.
  const half = (radius: number) => `M36 ${36 - radius - top}a${radius} ${radius} 0 0 1 0 ${2 * radius}z`
  // Call `rankMedal` outside rendering, as each call creates a new component type.
  return (props: DrawingProps) => (
    <Svg width={72} height={72} {...props}>
      <Circle {...centre} r={35} fill={edge} />
      <Circle {...centre} r={32} fill={rim} />
      <Circle {...centre} r={30.5} fill={band} />
      <Path d={half(30.5)} fill={shade} />
      <Circle {...centre} r={26} fill={light} />
      <Circle {...centre} r={24} fill={groove} />
      <Circle {...centre} r={22.5} fill={face} />
      <Path d={`M17 ${48 - top}L48 ${17 - top}a22.5 22.5 0 0 1 7 7L24 ${55 - top}a22.5 22.5 0 0 1-7-7z`} fill={gleam} />
    </Svg>
  )
}
