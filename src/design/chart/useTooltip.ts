import type { ECharts } from 'echarts/core'
import { useMemo, useRef, useState } from 'react'

export interface TooltipData {
  /** From the plot's left edge. */
  x: number
}

/** The point that the tooltip describes, and the chart on which it is highlighted. */
export function useTooltip<Data extends TooltipData>() {
  const [tooltipData, handleTooltipChange] = useState<Data | null>(null)
  const chartRef = useRef<ECharts | null>(null)
  const [closeTooltip] = useState(() => () => {
    handleTooltipChange(null)
    chartRef.current?.dispatchAction({ type: 'downplay', seriesIndex: 0 })
  })
  return useMemo(() => ({ tooltipData, chartRef, handleTooltipChange, closeTooltip }), [tooltipData, closeTooltip])
}
