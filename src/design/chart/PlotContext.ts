import { createContext, useContext } from 'react'
import { CHART_WIDTH } from './constants'
import type { TooltipData } from './useTooltip'

interface PlotFields {
  width: number
  tooltipData: TooltipData | null
}

/** Data that a plot shares with its children. */
export const PlotContext = createContext<PlotFields>({ width: CHART_WIDTH, tooltipData: null })

export const usePlotContext = () => useContext(PlotContext)
