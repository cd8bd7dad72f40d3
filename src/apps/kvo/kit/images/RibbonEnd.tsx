import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Defs, G, LinearGradient, Mask, Path, Stop, Svg } from '@vimble/drawing/shapes'
import { useReference } from '@vimble/drawing/useReference'

interface RibbonEndProps extends DrawingProps {
  /** SVG path of the ribbon's end, with its notch. */
  outline: string
  /** SVG path of the fold between the ribbon's end and its middle part. */
  fold: string
  /** X coordinate where the gradient starts. */
  from: number
  /** X coordinate where the gradient ends. */
  to: number
  maskX: number
}

/** One end of the ribbon with the name of a listing's district. */
export function RibbonEnd({ outline, fold, from, to, maskX, ...rest }: RibbonEndProps) {
  const { id: gradient, url: paint } = useReference()
  const { id: mask, url: masked } = useReference()
  return (
    <Svg width={32} height={32} {...rest}>
      <Defs>
        <LinearGradient id={gradient} x1={from} y1={0} x2={to} y2={1}>
          <Stop offset={0} stopColor="#007C80" />
          <Stop offset={1} stopColor="#0FB9BF" />
        </LinearGradient>
        <Mask id={mask} maskUnits="userSpaceOnUse" x={maskX} y={0} width={30} height={32}>
          <Path d={outline} fill="#FFF" />
        </Mask>
      </Defs>
      <Path d={outline} fill={paint} />
      <G mask={masked}>
        <Path d={fold} fill="#000" fillOpacity={0.4} />
      </G>
    </Svg>
  )
}
