import { atom } from 'jotai'
import type { LpiOverview, LpiTrendPoint, PriceChange } from '../data/records'
import { OverviewCards } from '../enums'

export const flagNames = ['zephra', 'zephraPro', 'featured', 'repost', 'promoted', 'boost', 'plumora'] as const
export type FlagName = (typeof flagNames)[number]

/** One day of the graph. */
export interface ChartPoint extends Record<FlagName, boolean> {
  x: string
  y: number
}

export interface ChartData {
  /** Marks reach up to it, which is above everything that is drawn. */
  maxYValue: number
  maxXValue: number
  lineChartData: ChartPoint[]
  isDataAvailable: boolean
}

export const EMPTY_CHART_DATA: ChartData = { maxYValue: 0, maxXValue: 0, lineChartData: [], isDataAvailable: false }

interface Drawn {
  /** What the line counts. The agent may have chosen another already. */
  metric: OverviewCards
  chartData: ChartData
  /** On some of its days, or on none. */
  changes: PriceChange[]
  /** The figures that it was worked out from. */
  overview?: LpiOverview
}

/** What is drawn. It is worked out once the agent's touch and the animations have come to an end. */
export const drawnAtom = atom<Drawn>({ metric: OverviewCards.Views, chartData: EMPTY_CHART_DATA, changes: [] })

/** Which member of the overview holds the total. */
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

/** A day without a point counts as zero. */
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
