/*
 * Paints a whole grey star, then a yellow one on top, clipped to the left 5 of its 10 units, so
 * the right half stays grey.
 */
import { ClipPath, Defs, G, Path, Rect, Svg } from '@vimble/drawing/shapes'
import { useReference } from '@vimble/drawing/useReference'
import { STAR, type StarProps } from './star'

export function HalfStar({ size, ...rest }: StarProps) {
  const { id, url } = useReference()
  return (
    <Svg width={size} height={size} {...rest}>
      <Defs>
        <ClipPath id={id}>
          <Rect width={5} height={10} />
        </ClipPath>
      </Defs>
      <Path d={STAR} fill="#CCC" />
      <G clipPath={url}>
        <Path d={STAR} fill="#FCB40A" />
      </G>
    </Svg>
  )
}
