import type { ECharts } from 'echarts/core'
import { type ReactNode, useState } from 'react'
import { drawNode, type VectorNode } from './drawNode'
import { type DrawingProps, useChartInstance } from './useChartInstance'

interface Painter {
  renderToVNode(options: { useViewBox: boolean }): VectorNode
}

const draw = (chart: ECharts) =>
  drawNode((chart.getZr().painter as unknown as Painter).renderToVNode({ useViewBox: true }))

/** Phones have no DOM, so the charting library only computes the drawing, and React renders it. */
export function Drawing(props: DrawingProps) {
  const [drawing, setDrawing] = useState<ReactNode>(null)
  useChartInstance(props, undefined, chart => setDrawing(draw(chart)))
  return drawing
}
