import { Path, Svg } from '@vimble/drawing/shapes'

const body =
  'M19 1.5C9.3 1.5 1.5 8.9 1.5 18.1c0 8.7 7 15.7 15.9 16.5L19 38.5l1.6-3.9c8.9-.8 15.9-7.8 15.9-16.5C36.5 8.9 28.7 1.5 19 1.5z'

/** Drop shape of a map pin, with the tip at the bottom. Fills its container. */
export const SvgMapPinBase = ({ fill = '#1C1F22' }: { fill?: string }) => (
  <Svg width="100%" height="100%" viewBox="0 0 38 40" preserveAspectRatio="none">
    <Path d={body} fill={fill} stroke="#EFF1F5" strokeWidth={1.5} strokeLinejoin="round" />
  </Svg>
)
