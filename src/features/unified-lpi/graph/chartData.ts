import { atom } from 'jotai'
import type { LpiOverview, LpiTrendPoint, PriceChange } from '../data/records'
import { OverviewCards } from '../enums'

export const flagNames = ['zephra', 'zephraPro', 'featured', 'repost', 'promoted', 'boost', 'plumora'] as const
export type FlagName = (typeof flagNames)[number]

/** Data for one day of the graph. */
export interface ChartPoint extends Record<FlagName, boolean> {
  x: string
  y: number
}

export interface ChartData {
  /** Height of the marks for ad products: twice the highest value of the line. */
  maxYValue: number
  maxXValue: number
  lineChartData: ChartPoint[]
  isDataAvailable: boolean
}

export const EMPTY_CHART_DATA: ChartData = { maxYValue: 0, maxXValue: 0, lineChartData: [], isDataAvailable: false }

interface DisplayedChart {
  /** Metric of the displayed line. The agent may already have selected another metric. */
  metric: OverviewCards
  chartData: ChartData
  /** Price changes. Only those within the period are shown. */
  changes: PriceChange[]
  /** The data that the chart is based on. */
  overview?: LpiOverview
}

/** Content of the chart. Updated once touches and animations have finished. */
export const displayedChartAtom = atom<DisplayedChart>({
  metric: OverviewCards.Views,
  chartData: EMPTY_CHART_DATA,
  changes: []
})

/** Names of the properties that contain each metric's total. */
export const CARD_TOTAL_KEY = {
  impressions: 'totalImpressions',
  views: 'totalViews',
  leads: 'totalLeads'
} as const satisfies Record<OverviewCards, keyof LpiOverview>

function toChartPoint(day: string, metric: OverviewCards, point?: LpiTrendPoint): ChartPoint {
  const chartPoint = { x: day, y: point?.[metric] ?? 0 } as ChartPoint
  for (const name of flagNames) chartPoint[name] = Boolean(point?.[name])
  return chartPoint
}

/** Builds the chart's data. Days without data count as 0. */
export function buildChartData(metric: OverviewCards, { trendData }: LpiOverview, days: string[]): ChartData {
  if (days.length === 0) return EMPTY_CHART_DATA
  const byDay = new Map(trendData?.map(point => [point.date, point]))
  const lineChartData = days.map(day => toChartPoint(day, metric, byDay.get(day)))
  return {
    maxYValue: 2 * lineChartData.reduce((most, { y }) => Math.max(most, y), 0),
    maxXValue: lineChartData.length,
    lineChartData,
    isDataAvailable: true
  }
}
