/*
 * Grey star for an unfilled place, on the same path as `FullStar`.
 */
import { Path, Svg } from '@vimble/drawing/shapes'
import { STAR, type StarProps } from './star'

export const EmptyStar = ({ size, ...rest }: StarProps) => (
  <Svg width={size} height={size} {...rest}>
    <Path d={STAR} fill="#CCC" />
  </Svg>
)
