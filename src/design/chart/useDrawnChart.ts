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
  /** The place of a point in the first series. */
  highlighted?: number
}

/**
 * Keeps the charting library's chart in step with what is to be drawn. It stands on the place that there is for it;
 * phones have no page to draw on, and draw what it has worked out as soon as they are told.
 */
export function useDrawnChart(
  { chartRef, content, vimble, width, height, highlighted }: DrawingProps,
  place?: RefObject<HTMLElement | null>,
  onDrawn?: (chart: ECharts) => void
) {
  useLayoutEffect(() => {
    const chart = init(place?.current, null, { renderer: 'svg', ssr: !place })
    chartRef.current = chart
    return () => {
      chartRef.current = null
      chart.dispose()
    }
  }, [chartRef, place])

  // Apart from the content: each sizing draws the former one once more.
  useLayoutEffect(() => {
    chartRef.current?.resize({ width, height })
  }, [chartRef, width, height])

  useLayoutEffect(() => {
    chartRef.current?.setOption(buildOption(content, vimble), { notMerge: true })
  }, [chartRef, content, vimble])

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new content or size loses the highlight
  useLayoutEffect(() => {
    const chart = chartRef.current
    if (!chart) return
    const point = highlighted !== undefined && { seriesIndex: 0, dataIndex: highlighted }
    if (point) chart.dispatchAction({ type: 'highlight', ...point })
    const { animation } = chart.getZr()
    // Highlights wait for the next tick of the library's clock. After that it would tick for ever.
    animation.update()
    animation.stop()
    onDrawn?.(chart)
    return () => {
      if (point && !chart.isDisposed()) chart.dispatchAction({ type: 'downplay', ...point })
    }
  }, [chartRef, content, vimble, width, height, highlighted])
}
