import { Circle, Path, Svg } from '@vimble/drawing/shapes'

/** Map pin for a single listing. */
export const ListingMapPin = ({ width = 24, height = 24 }: { width?: number; height?: number }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Path
      d="M12 1.2c-4.9 0-8.6 3.7-8.6 8.4 0 5.4 5.1 9.1 8.6 13.2 3.5-4.1 8.6-7.8 8.6-13.2 0-4.7-3.7-8.4-8.6-8.4z"
      fill="#1C1F22"
      stroke="#EFF1F5"
      strokeWidth={1.2}
    />
    <Circle cx={12} cy={9.6} r={3.2} fill="#FFFFFF" />
  </Svg>
)
