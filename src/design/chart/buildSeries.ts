import type { BarSeriesOption, LineSeriesOption } from 'echarts'
import type { Vimble } from '../theme/Vimble'
import { CHART_COLORS, CHART_STYLING } from './constants'
import { DEFAULT_BAR_SERIES, DEFAULT_COLOR_PALETTE, DEFAULT_LINE_SERIES, PLOT_COLOR_TOKEN_MAP } from './defaults'
import type { useLinearGradient } from './useLinearGradient'

type PlotColorName = keyof typeof PLOT_COLOR_TOKEN_MAP
type Gradient = ReturnType<ReturnType<typeof useLinearGradient>>

/** One category on the x axis, with its values. */
export interface PlotRow {
  label: string
  /** Values of the series, by `dataKey`. */
  // biome-ignore lint/suspicious/noExplicitAny: a stricter type would reject interfaces
  [dataKey: string]: any
}

interface Series<Type, Options> {
  type: Type
  /** The property of each row that holds the value. */
  dataKey: string
  /** Name of a chart colour in the design system, or any other colour. */
  color?: PlotColorName | Gradient | (string & {})
  name?: string
  barWidth?: number | string
  /** Options for the charting library. They override everything else. */
  options?: Omit<Options, 'type'>
}

export type PlotSeries = Series<'bar', BarSeriesOption> | Series<'line', LineSeriesOption>

/** A series in the charting library's format. */
interface ChartSeries {
  data: readonly unknown[]
  /** Whether a line shows its points. */
  showSymbol?: boolean
  /** Whether a line bridges missing values. */
  connectNulls?: boolean
  [option: string]: unknown
}

const isColorName = (color: unknown): color is PlotColorName =>
  typeof color === 'string' && Object.hasOwn(PLOT_COLOR_TOKEN_MAP, color)

const barDefaults = (barWidth?: number | string) => ({
  // By default, only limit the width, so that many bars get narrower instead of overlapping.
  ...(barWidth === undefined ? { barMaxWidth: DEFAULT_BAR_SERIES.barWidth } : { barWidth }),
  barGap: DEFAULT_BAR_SERIES.barGap,
  barCategoryGap: DEFAULT_BAR_SERIES.barCategoryGap,
  itemStyle: { borderRadius: DEFAULT_BAR_SERIES.borderRadius }
})

const { smooth, symbolSize, lineWidth, areaOpacity } = DEFAULT_LINE_SERIES
const lineDefaults = (color: unknown) => ({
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

/** Returns a separate series of points for values without neighbours, which a line can't show. */
function pointsOf(series: ChartSeries): ChartSeries[] {
  if (series.showSymbol !== false) return []
  const isMissing = (index: number) => (series.data[index] ?? null) === null
  // A line that bridges missing values reaches all others, unless there is only one.
  if (series.connectNulls && series.data.filter((_, index) => !isMissing(index)).length > 1) return []
  const data = series.data.map((value, index) => (isMissing(index - 1) && isMissing(index + 1) ? value : null))
  if (data.every(value => value === null)) return []
  return [{ ...series, data, showSymbol: true, showAllSymbol: true, areaStyle: undefined, markLine: undefined }]
}

export function buildSeries(data: readonly PlotRow[], series: readonly PlotSeries[], vimble: Vimble): ChartSeries[] {
  const drawn = series.map(({ type, dataKey, color: given, name, barWidth, options }, index): ChartSeries => {
    const next = DEFAULT_COLOR_PALETTE[index % DEFAULT_COLOR_PALETTE.length]
    const token = isColorName(given) ? PLOT_COLOR_TOKEN_MAP[given] : next
    const color = given && !isColorName(given) ? given : vimble.color(token)
    return {
      type,
      name,
      color,
      data: data.map(row => row[dataKey] ?? null),
      silent: true,
      ...(type === 'bar' ? barDefaults(barWidth) : lineDefaults(color)),
      ...options
    }
  })
  return [...drawn, ...drawn.flatMap(pointsOf)]
}
