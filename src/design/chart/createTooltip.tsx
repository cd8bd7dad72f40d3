import { memo } from 'react'
import { View, type ViewProps, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { compactBoxShadow } from '../surface/compactBoxShadow'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { TOOLTIP_CONFIG } from './constants'
import { usePlotContext } from './PlotContext'
import { placeTooltip } from './placeTooltip'

export interface ChartTooltipProps extends ViewProps {
  width?: number
}

const box = themedStyle(
  ({ color, spacing, borderRadius, chartsBorderRadius }: Vimble): ViewStyle => ({
    position: 'absolute',
    top: spacing('x2'),
    padding: spacing('x4'),
    borderRadius: borderRadius(chartsBorderRadius()),
    backgroundColor: color('surface'),
    zIndex: 3,
    // Lets touches and mouse movements through to the plot below the tooltip.
    pointerEvents: 'none',
    ...compactBoxShadow({
      offset: { x: 0, y: 2 },
      color: color('text/active/primary'),
      alpha: 0.1,
      blur: spacing('x2')
    })
  })
)

export const createTooltip = ({ useVimble }: Foundation) =>
  memo(({ width = TOOLTIP_CONFIG.MIN_WIDTH, style, ...rest }: ChartTooltipProps) => {
    const vimble = useVimble()
    const { width: plotWidth, tooltipData } = usePlotContext()
    if (!tooltipData) return null
    const boxWidth = Math.min(width, TOOLTIP_CONFIG.MAX_WIDTH)
    const left = placeTooltip(tooltipData.x, boxWidth, plotWidth)
    return <View {...rest} style={[box(vimble), { left, width: boxWidth }, style]} />
  })
