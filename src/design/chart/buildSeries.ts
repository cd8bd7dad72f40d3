import type { BarSeriesOption, LineSeriesOption } from 'echarts'
import type { Vimble } from '../theme/Vimble'
import { CHART_COLORS, CHART_STYLING } from './constants'
import { DEFAULT_BAR_SERIES, DEFAULT_COLOR_PALETTE, DEFAULT_LINE_SERIES, PLOT_COLOR_TOKEN_MAP } from './defaults'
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

/** A series as the charting library takes it. */
interface DrawnSeries {
  data: readonly unknown[]
  /** Whether a line shows its points. */
  showSymbol?: boolean
  [option: string]: unknown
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

/** Values without neighbours make no line. They show as points, in a series of their own. */
function pointsOf(series: DrawnSeries): DrawnSeries[] {
  if (series.showSymbol !== false) return []
  const isMissing = (index: number) => (series.data[index] ?? null) === null
  const data = series.data.map((value, index) => (isMissing(index - 1) && isMissing(index + 1) ? value : null))
  if (data.every(value => value === null)) return []
  return [{ ...series, data, showSymbol: true, showAllSymbol: true, areaStyle: undefined, markLine: undefined }]
}

export function buildSeries(data: readonly PlotRow[], series: readonly PlotSeries[], vimble: Vimble): DrawnSeries[] {
  const drawn = series.map(({ type, dataKey, color: given, name, barWidth, options }, index): DrawnSeries => {
    const next = DEFAULT_COLOR_PALETTE[index % DEFAULT_COLOR_PALETTE.length]
    const token = isColorName(given) ? PLOT_COLOR_TOKEN_MAP[given] : next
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
  return [...drawn, ...drawn.flatMap(pointsOf)]
}
