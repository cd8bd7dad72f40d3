import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from '@vimble/drawing/shapes'
import { useReference } from '@vimble/drawing/useReference'

/** Rocket inside a circular arrow, for automatic boosts. */
export function AutomateBoostSVG(props: DrawingProps) {
  const { id, url } = useReference()
  return (
    <Svg width={66} height={66} {...props}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset={0} stopColor="#007C80" />
          <Stop offset={1} stopColor="#0FB9BF" />
        </LinearGradient>
      </Defs>
      <Circle cx={33} cy={33} r={33} fill={url} />
      <Path d="M52.5 27A20.4 20.4 0 1 1 43 15.2" fill="none" stroke="#FFF" strokeWidth={2} strokeLinecap="round" />
      <Path d="M36.5 17.200l6.8-2.2 1.8 6.9" fill="none" stroke="#FFF" strokeWidth={2} strokeLinecap="round" />
      <Path d="M47 18.500a20.4 20.4 0 0 1 5.5 8.5" fill="none" stroke="#FFF" strokeWidth={2} strokeDasharray="1 4" />
      <Path
        d="M33 19.500c4.2 3 6.3 7.1 6.3 11.7 0 1.7-.3 3.3-.8 4.800l3.3 3.200v5.600l-5-2.700h-7.600l-5 2.700v-5.600l3.3-3.200c-.5-1.5-.8-3.1-.8-4.8 0-4.6 2.1-8.7 6.3-11.700zM33 27.500a2.7 2.7 0 1 0 0 5.4 2.7 2.7 0 0 0 0-5.400zM31 44h4l-2 4.500z"
        fill="#FFF"
        fillRule="evenodd"
      />
    </Svg>
  )
}
