import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Circle, Defs, LinearGradient, Stop, Svg } from '@vimble/drawing/shapes'
import { useReference } from '@vimble/drawing/useReference'

/** Ring around the icon of an active ad product. */
export function EllipseGradient({ colors, ...rest }: DrawingProps & { colors: readonly string[] }) {
  const { id, url } = useReference()
  return (
    <Svg width={34} height={34} {...rest}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          {colors.map((color, index) => (
            <Stop key={color} offset={index / (colors.length - 1)} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Circle cx={17} cy={17} r={16} fill="none" stroke={url} strokeWidth={2} />
    </Svg>
  )
}
