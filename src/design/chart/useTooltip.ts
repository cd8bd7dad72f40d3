import type { ECharts } from 'echarts/core'
import { useMemo, useRef, useState } from 'react'

export interface TooltipData {
  /** Distance from the plot's left edge. */
  x: number
}

/**
 * Returns the state of a chart's tooltip. Pass `chartRef` to the chart, so that closing the tooltip removes the
 * highlight.
 */
export function useTooltip<Data extends TooltipData>() {
  const [tooltipData, handleTooltipChange] = useState<Data | null>(null)
  const chartRef = useRef<ECharts | null>(null)
  const [closeTooltip] = useState(() => () => {
    handleTooltipChange(null)
    chartRef.current?.dispatchAction({ type: 'downplay', seriesIndex: 0 })
  })
  return useMemo(() => ({ tooltipData, chartRef, handleTooltipChange, closeTooltip }), [tooltipData, closeTooltip])
}
