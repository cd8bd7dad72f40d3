import { createContext, useContext } from 'react'
import { CHART_WIDTH } from './constants'
import type { TooltipData } from './useTooltip'

interface PlotFields {
  width: number
  tooltipData: TooltipData | null
}

/** What a plot tells the parts that a screen puts into it. */
export const PlotContext = createContext<PlotFields>({ width: CHART_WIDTH, tooltipData: null })

export const usePlotContext = () => useContext(PlotContext)
