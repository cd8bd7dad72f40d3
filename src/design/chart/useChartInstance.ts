import { BarChart, LineChart } from 'echarts/charts'
import { GridComponent, MarkLineComponent } from 'echarts/components'
import { type ECharts, init, use } from 'echarts/core'
import { SVGRenderer } from 'echarts/renderers'
import { type RefObject, useLayoutEffect } from 'react'
import type { Vimble } from '../theme/Vimble'
import { buildOption, type PlotContent } from './buildOption'

use([BarChart, LineChart, GridComponent, MarkLineComponent, SVGRenderer])

export interface DrawingProps {
  chartRef: RefObject<ECharts | null>
  content: PlotContent
  vimble: Vimble
  width: number
  height: number
  /** Index of the highlighted point in the first series. */
  highlighted?: number
}

/**
 * Keeps the charting library's chart up to date. In browsers, the library renders into `container`. Phones have no
 * DOM, so there `onDrawn` renders what the library has computed.
 */
export function useChartInstance(
  { chartRef, content, vimble, width, height, highlighted }: DrawingProps,
  container?: RefObject<HTMLElement | null>,
  onDrawn?: (chart: ECharts) => void
) {
  useLayoutEffect(() => {
    const chart = init(container?.current, null, { renderer: 'svg', ssr: !container })
    chartRef.current = chart
    return () => {
      chartRef.current = null
      chart.dispose()
    }
  }, [chartRef, container])

  // Keep this effect separate from the one that sets the content, because `resize` renders the previous content again.
  useLayoutEffect(() => {
    chartRef.current?.resize({ width, height })
  }, [chartRef, width, height])

  useLayoutEffect(() => {
    chartRef.current?.setOption(buildOption(content, vimble), { notMerge: true })
  }, [chartRef, content, vimble])

  // biome-ignore lint/correctness/useExhaustiveDependencies: new content or a new size removes the highlight
  useLayoutEffect(() => {
    const chart = chartRef.current
    if (!chart) return
    const point = highlighted !== undefined && { seriesIndex: 0, dataIndex: highlighted }
    if (point) chart.dispatchAction({ type: 'highlight', ...point })
    const { animation } = chart.getZr()
    // Run one frame to apply the highlight. Then stop the library's animation loop, which would never end.
    animation.update()
    animation.stop()
    onDrawn?.(chart)
    return () => {
      if (point && !chart.isDisposed()) chart.dispatchAction({ type: 'downplay', ...point })
    }
  }, [chartRef, content, vimble, width, height, highlighted])
}
