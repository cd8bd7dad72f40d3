/*
 * Draws the strokes of a chain link, clipped to a 16 by 16 square that starts 0.889 below the top.
 */
import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { ClipPath, Defs, G, Path, Rect, Svg } from '@vimble/drawing/shapes'
import { useReference } from '@vimble/drawing/useReference'

/** Chain link. */
export function Link(props: DrawingProps) {
  // The clip path is defined under `id` and applied through `url`, so both must come from the same
  // call.
  const { id, url } = useReference()
  return (
    <Svg width={16} height={17} {...props}>
      <Defs>
        <ClipPath id={id}>
          <Rect y={0.889} width={16} height={16} />
        </ClipPath>
      </Defs>
      <G clipPath={url}>
        <Path
          d="M6.7 10.200l2.7-2.700M7.3 5.700l1.8-1.800a2.85 2.85 0 0 1 4 4l-1.8 1.800M8.7 12.100l-1.8 1.800a2.85 2.85 0 0 1-4-4l1.8-1.8"
          fill="none"
          stroke="#2C2C2C"
          strokeWidth={1.25}
          strokeLinecap="round"
        />
      </G>
    </Svg>
  )
}
