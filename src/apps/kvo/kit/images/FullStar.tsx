/*
 * Yellow star that covers `EmptyStar` exactly, as both share one path.
 */
import { Path, Svg } from '@vimble/drawing/shapes'
import { STAR, type StarProps } from './star'

export const FullStar = ({ size, ...rest }: StarProps) => (
  <Svg width={size} height={size} {...rest}>
    <Path d={STAR} fill="#FCB40A" />
  </Svg>
)
