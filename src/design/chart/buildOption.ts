import type { XAXisComponentOption, YAXisComponentOption } from 'echarts'
import type { EChartsCoreOption } from 'echarts/core'
import { ThemeVariant, type Vimble } from '../theme/Vimble'
import { buildSeries, type PlotRow, type PlotSeries } from './buildSeries'
import { CHART_COLORS, X_AXIS_MARK_LINE_INTERVAL, X_AXIS_OFFSET, Y_AXIS_CONFIG } from './constants'
import { DEFAULT_GRID } from './defaults'
import { mergeXAxisOption, mergeYAxisOption } from './mergeAxisOption'

export interface PlotContent {
  data: readonly PlotRow[]
  series: readonly PlotSeries[]
  /** Axis options of the charting library, which override the plot's own. */
  xAxis?: XAXisComponentOption
  yAxis?: YAXisComponentOption
}

/** Returns how often to label the x axis: at intervals of whole weeks, with few enough labels for a phone. */
function labelInterval(count: number) {
  const step = X_AXIS_MARK_LINE_INTERVAL * Math.ceil(count / (5 * X_AXIS_MARK_LINE_INTERVAL))
  return count > 2 * X_AXIS_MARK_LINE_INTERVAL ? (index: number) => index % step === 0 : 'auto'
}

/** Builds the options for the charting library. */
export function buildOption({ data, series, xAxis, yAxis }: PlotContent, vimble: Vimble): EChartsCoreOption {
  const drawn = buildSeries(data, series, vimble)
  const values = drawn.flatMap(({ data }) => data).filter(value => value !== null)
  const { MIN: min, MAX: max, INTERVAL: interval } = Y_AXIS_CONFIG
  const emptyRange = yAxis?.max === undefined ? { min, max, interval } : { min: 0 }
  const { fontFamily, fontSize, lineHeight } = vimble.typography('caption/xs')
  const isLight = vimble.themeVariant() === ThemeVariant.Light
  const label = {
    color: isLight ? CHART_COLORS.AXIS_LABEL : vimble.color('text/active/secondary'),
    lineHeight,
    hideOverlap: true
  }
  const splitLine = { color: isLight ? CHART_COLORS.SPLIT_LINE : vimble.color('border/active/secondary') }
  const axisName = { nameLocation: 'middle', nameTextStyle: { color: label.color } }
  // Keep the theme's label colour if a screen only sets a formatter.
  const formatted = yAxis?.axisLabel && { axisLabel: { ...label, ...yAxis.axisLabel } }

  return {
    animation: false,
    textStyle: { fontFamily, fontSize },
    grid: {
      ...DEFAULT_GRID(Boolean(yAxis?.name), Boolean(xAxis?.axisLabel?.rotate), Boolean(xAxis?.name)),
      // The charting library reserves space for the labels, but not for their offset.
      outerBounds: { left: 0, right: 0, top: 0, bottom: X_AXIS_OFFSET }
    },
    xAxis: mergeXAxisOption(
      {
        type: 'category',
        ...axisName,
        nameGap: 28,
        data: data.map(row => row.label),
        offset: X_AXIS_OFFSET,
        axisTick: { show: false },
        axisLabel: { ...label, interval: labelInterval(data.length) },
        axisLine: { show: false }
      },
      xAxis
    ),
    yAxis: mergeYAxisOption(
      {
        type: 'value',
        ...axisName,
        axisLabel: label,
        splitLine: { lineStyle: splitLine },
        // Don't show fractions on the axis if all values are whole numbers.
        minInterval: values.every(Number.isInteger) ? 1 : undefined,
        ...(values.length === 0 && emptyRange)
      },
      yAxis && { ...yAxis, ...formatted }
    ),
    series: drawn
  } as EChartsCoreOption
}
