import { Path, Svg } from '@vimble/drawing/shapes'

/** A house with a cross in it, on a hill. */
export const NoListingsAvailable = () => (
  <Svg width={80} height={80} viewBox="0 0 80 80">
    <Path d="M6 62C10 40 24 28 40 28s30 12 34 34z" fill="#EFF1F5" />
    <Path d="M4 62h72" stroke="#9CA3AF" strokeWidth={2} strokeLinecap="round" />
    <Path d="M20 38 40 20l20 18v24H20z" fill="#9CA3AF" />
    <Path d="M16 41 40 19l24 22" stroke="#6B7280" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
    <Path d="m33 41 14 14m0-14L33 55" stroke="#FFFFFF" strokeWidth={4} strokeLinecap="round" />
  </Svg>
)
