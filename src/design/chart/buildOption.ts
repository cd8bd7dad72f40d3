import type { BarSeriesOption, LineSeriesOption, XAXisComponentOption, YAXisComponentOption } from 'echarts'
import type { EChartsCoreOption } from 'echarts/core'
import { ThemeVariant, type Vimble } from '../theme/Vimble'
import { CHART_COLORS, CHART_STYLING, X_AXIS_MARK_LINE_INTERVAL, X_AXIS_OFFSET, Y_AXIS_CONFIG } from './constants'
import {
  DEFAULT_BAR_SERIES,
  DEFAULT_COLOR_PALETTE,
  DEFAULT_GRID,
  DEFAULT_LINE_SERIES,
  PLOT_COLOR_TOKEN_MAP
} from './defaults'
import { mergeXAxisOption, mergeYAxisOption } from './mergeAxisOption'
import type { useLinearGradient } from './useLinearGradient'

type PlotColorName = keyof typeof PLOT_COLOR_TOKEN_MAP
type Gradient = ReturnType<ReturnType<typeof useLinearGradient>>

/** One category of the plot. */
export interface PlotRow {
  label: string
  /** Series find their values by name. */
  // biome-ignore lint/suspicious/noExplicitAny: with anything stricter, an interface would not fit
  [dataKey: string]: any
}

interface Series<Type, Options> {
  type: Type
  /** The member of each row that gives the values. */
  dataKey: string
  /** A name of the design system's chart colours, or any other colour. */
  color?: PlotColorName | Gradient | (string & {})
  name?: string
  barWidth?: number | string
  /** The charting library's own options. They win over everything else. */
  options?: Omit<Options, 'type'>
}

export type PlotSeries = Series<'bar', BarSeriesOption> | Series<'line', LineSeriesOption>

export interface PlotContent {
  data: readonly PlotRow[]
  series: readonly PlotSeries[]
  /** The charting library's options of the axes, laid over the plot's own. */
  xAxis?: XAXisComponentOption
  yAxis?: YAXisComponentOption
}

const isColorName = (color: unknown): color is PlotColorName =>
  typeof color === 'string' && Object.hasOwn(PLOT_COLOR_TOKEN_MAP, color)

const barLook = (barWidth?: number | string) => ({
  // Many bars get narrower than the usual width, and do not run into each other.
  ...(barWidth === undefined ? { barMaxWidth: DEFAULT_BAR_SERIES.barWidth } : { barWidth }),
  barGap: DEFAULT_BAR_SERIES.barGap,
  barCategoryGap: DEFAULT_BAR_SERIES.barCategoryGap,
  itemStyle: { borderRadius: DEFAULT_BAR_SERIES.borderRadius }
})

const { smooth, symbolSize, lineWidth, areaOpacity } = DEFAULT_LINE_SERIES
const lineLook = (color: unknown) => ({
  smooth,
  symbol: 'circle',
  symbolSize,
  showSymbol: false,
  lineStyle: { width: lineWidth },
  areaStyle: { opacity: areaOpacity },
  emphasis: {
    scale: CHART_STYLING.SYMBOL_SIZE_HIGHLIGHT / symbolSize,
    lineStyle: { width: lineWidth, color },
    areaStyle: { color },
    itemStyle: { color: CHART_COLORS.HIGHLIGHT_BACKGROUND, borderColor: color, borderWidth: CHART_STYLING.LINE_WIDTH }
  }
})

/** Whole weeks apart, and never more of them than a phone has room for. */
function labelInterval(count: number) {
  const step = X_AXIS_MARK_LINE_INTERVAL * Math.ceil(count / (5 * X_AXIS_MARK_LINE_INTERVAL))
  return count > 2 * X_AXIS_MARK_LINE_INTERVAL ? (index: number) => index % step === 0 : 'auto'
}

/** What the charting library is told to draw. */
export function buildOption({ data, series, xAxis, yAxis }: PlotContent, vimble: Vimble): EChartsCoreOption {
  const drawn = series.map(({ type, dataKey, color: given, name, barWidth, options }, index) => {
    const token = isColorName(given) ? PLOT_COLOR_TOKEN_MAP[given] : DEFAULT_COLOR_PALETTE[index % 5]
    const color = given && !isColorName(given) ? given : vimble.color(token)
    return {
      type,
      name,
      color,
      data: data.map(row => row[dataKey] ?? null),
      silent: true,
      ...(type === 'bar' ? barLook(barWidth) : lineLook(color)),
      ...options
    }
  })
  const isEmpty = drawn.every(({ data }) => !(data as unknown[]).some(value => value !== null))
  const { MIN: min, MAX: max, INTERVAL: interval } = Y_AXIS_CONFIG
  const emptyRange = yAxis?.max === undefined ? { min, max, interval } : { min: 0 }
  const { fontFamily, fontSize } = vimble.typography('caption/xs')
  const isLight = vimble.themeVariant() === ThemeVariant.Light
  const label = { color: isLight ? CHART_COLORS.AXIS_LABEL : vimble.color('text/active/secondary'), hideOverlap: true }
  const splitLine = { color: isLight ? CHART_COLORS.SPLIT_LINE : vimble.color('border/active/secondary') }
  const axisName = { nameLocation: 'middle', nameTextStyle: { color: label.color } }
  // A screen that formats the values does not mean to lose the theme's colour.
  const formatted = yAxis?.axisLabel && { axisLabel: { ...label, ...yAxis.axisLabel } }

  return {
    animation: false,
    textStyle: { fontFamily, fontSize },
    grid: {
      ...DEFAULT_GRID(Boolean(yAxis?.name), Boolean(xAxis?.axisLabel?.rotate), Boolean(xAxis?.name)),
      // The library makes room for labels, but forgets that they stand further down.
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
        ...(isEmpty && emptyRange)
      },
      yAxis && { ...yAxis, ...formatted }
    ),
    series: drawn
  } as EChartsCoreOption
}
