import { Circle, Path, Rect } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

/** Illustration of a train, shown with a station's name. */
export const MRTStationLogo = createIcon(
  { width: 99, height: 55 },
  <>
    <Rect y={0.523} width={99} height={54.09} fill="#FFF" />
    <Path d="M32 12h35a9 9 0 0 1 9 9v17a6 6 0 0 1-6 6H29a6 6 0 0 1-6-6V21a9 9 0 0 1 9-9z" fill="#E03C31" />
    <Path d="M29 20h18v11H29zM52 20h18v11H52z" fill="#FFF" />
    <Circle cx={31} cy={37.5} r={2.5} fill="#FFF" />
    <Circle cx={68} cy={37.5} r={2.5} fill="#FFF" />
    <Path
      d="M32 44l-5 7M67 44l5 7"
      fill="none"
      stroke="#5A6067"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
)
