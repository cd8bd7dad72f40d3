import { BarChart, LineChart } from 'echarts/charts'
import { GridComponent, MarkLineComponent } from 'echarts/components'
import { type ECharts, init, use } from 'echarts/core'
import { SVGRenderer } from 'echarts/renderers'
import { type ReactNode, type RefObject, useLayoutEffect, useState } from 'react'
import type { Vimble } from '../theme/Vimble'
import { buildOption, type PlotContent } from './buildOption'
import { drawNode, type VectorNode } from './drawNode'

use([BarChart, LineChart, GridComponent, MarkLineComponent, SVGRenderer])

interface DrawingProps {
  chartRef: RefObject<ECharts | null>
  content: PlotContent
  vimble: Vimble
  width: number
  height: number
  /** The place of a point in the first series. */
  highlighted?: number
}

interface Painter {
  renderToVNode(options: { useViewBox: boolean }): VectorNode
}

function draw(chart: ECharts): ReactNode {
  const { animation, painter } = chart.getZr()
  // Highlights wait for the next tick of the library's clock. After that it would tick for ever.
  animation.update()
  animation.stop()
  return drawNode((painter as unknown as Painter).renderToVNode({ useViewBox: true }))
}

/**
 * The library works out the drawing, React draws it: the same way on phones, which have no page to draw on,
 * and in browsers.
 */
export function Drawing({ chartRef, content, vimble, width, height, highlighted }: DrawingProps) {
  const [drawing, setDrawing] = useState<ReactNode>(null)

  useLayoutEffect(() => {
    const chart = init(null, null, { renderer: 'svg', ssr: true })
    chartRef.current = chart
    return () => {
      chartRef.current = null
      chart.dispose()
    }
  }, [chartRef])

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
    setDrawing(draw(chart))
    return () => {
      if (point && !chart.isDisposed()) chart.dispatchAction({ type: 'downplay', ...point })
    }
  }, [chartRef, content, vimble, width, height, highlighted])

  return drawing
}
