import type { ECharts } from 'echarts/core'
import { type ReactNode, useState } from 'react'
import { drawNode, type VectorNode } from './drawNode'
import { type DrawingProps, useChartInstance } from './useChartInstance'

interface Painter {
  renderToVNode(options: { useViewBox: boolean }): VectorNode
}

const draw = (chart: ECharts) =>
  drawNode((chart.getZr().painter as unknown as Painter).renderToVNode({ useViewBox: true }))

/** Renders a chart with React, because phones have no DOM that the charting library could update. */
export function Drawing(props: DrawingProps) {
  const [drawing, setDrawing] = useState<ReactNode>(null)
  useChartInstance(props, undefined, chart => setDrawing(draw(chart)))
  return drawing
}
