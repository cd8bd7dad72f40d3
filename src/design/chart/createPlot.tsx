import { type ReactNode, useMemo, useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { late } from '../foundation/late'
import { buildOption, type PlotContent } from './buildOption'
import { CHART_HEIGHT, CHART_WIDTH, CHART_WIDTH_PERCENTAGE } from './constants'
import { PlotContext } from './PlotContext'
import { usePointing } from './pointing'
import { type TooltipData, useTooltip } from './useTooltip'

export interface PlotPoint extends TooltipData {
  /** The place of the row in the data. */
  index: number
}

export interface PlotProps extends PlotContent, Omit<ViewProps, 'children'> {
  /** Told of the point that somebody points at, and of nothing when they stop. */
  onPointChange?: (point: PlotPoint | null) => void
  /** Drawn over the plot: a `Chart.Tooltip`. */
  children?: ReactNode
}

const xAxisFinder = { xAxisIndex: 0 }

export function createPlot({ useVimble, Spinner }: Foundation) {
  // The charting library is as large as the whole first screen.
  const Drawing = late(
    async () => (await import('./Drawing')).Drawing,
    () => <Spinner size="small" />
  )

  return function Plot({ data, series, xAxis, yAxis, onPointChange, children, style, ...rest }: PlotProps) {
    const vimble = useVimble()
    const [width, setWidth] = useState(CHART_WIDTH * CHART_WIDTH_PERCENTAGE)
    const { tooltipData, chartRef, handleTooltipChange, closeTooltip } = useTooltip<PlotPoint>()
    const context = useMemo(() => ({ width, tooltipData }), [width, tooltipData])
    const option = useMemo(
      () => buildOption({ data, series, xAxis, yAxis }, vimble),
      [data, series, xAxis, yAxis, vimble]
    )

    const point = (index?: number) => {
      const next =
        index === undefined ? null : { x: Number(chartRef.current?.convertToPixel(xAxisFinder, index)), index }
      if (next) handleTooltipChange(next)
      else closeTooltip()
      onPointChange?.(next)
    }
    const pointing = usePointing({
      count: data.length,
      current: tooltipData?.index,
      indexAt: x => {
        const index = Math.round(Number(chartRef.current?.convertFromPixel(xAxisFinder, x)))
        return data.length > 0 && index >= 0 ? Math.min(index, data.length - 1) : undefined
      },
      point
    })

    return (
      <View
        {...pointing}
        {...rest}
        style={[styles.plot, pointing.style, style]}
        onLayout={event => {
          setWidth(event.nativeEvent.layout.width)
          rest.onLayout?.(event)
        }}
      >
        <View style={styles.drawing}>
          <Drawing {...{ chartRef, option, width }} height={CHART_HEIGHT} highlighted={tooltipData?.index} />
        </View>
        <PlotContext value={context}>{children}</PlotContext>
      </View>
    )
  }
}

const styles = StyleSheet.create({
  plot: { width: `${CHART_WIDTH_PERCENTAGE * 100}%`, height: CHART_HEIGHT },
  drawing: { height: '100%', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' }
})
