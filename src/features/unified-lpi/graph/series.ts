import { toDay } from '@core/dates/days'
import type { PlotRow, PlotSeries } from '@vimble/chart/buildSeries'
import type { PriceChange } from '../data/records'
import { GraphLegends } from '../enums'
import type { ChartPoint, FlagName } from './chartData'

/** A day in the chart. `promotedMarker` is the height of the plot on promoted days, and null on all others. */
export interface GraphRow extends PlotRow {
  label: string
  value: number
}

export const mapToPlotData = (points: ChartPoint[], markerHeight: number): GraphRow[] =>
  points.map(({ x, y, ...flags }) => ({
    ...flags,
    label: x,
    value: y,
    promotedMarker: flags.promoted ? markerHeight : null
  }))

/** Creates a full-height band behind all promoted days. */
export const makePromotedBandSeries = (color: string): PlotSeries => ({
  type: 'bar',
  dataKey: 'promotedMarker',
  barWidth: '100%',
  color,
  options: {
    animation: false,
    barCategoryGap: '0%',
    barGap: '-100%',
    barWidth: '100%',
    clip: true,
    itemStyle: { borderRadius: 0, color },
    silent: true,
    tooltip: { show: false },
    z: 1
  }
})

/** Creates a vertical line for each day on which the product was active. */
export const makeAdProductMarkerLines = (rows: GraphRow[], flag: FlagName, color: string, width: number) =>
  rows
    .filter(row => row[flag] === true)
    .map(({ label }) => ({
      xAxis: label,
      name: flag,
      label: { show: false },
      lineStyle: { color, type: 'solid' as const, width }
    }))

export const makePriceUpdateDateSet = (changes: PriceChange[]) => new Set(changes.map(({ date }) => toDay(date)))

/** Creates a dot on the line for each day with a price change. Returns null if there are none. */
export function makePriceUpdateMarkerSeries(rows: GraphRow[], days: Set<string>, color: string): PlotSeries | null {
  const data = rows.map(({ label, value }) => (days.has(label) ? Math.max(0, value) : null))
  if (data.every(value => value === null)) return null
  return {
    type: 'line',
    dataKey: 'value',
    color,
    name: GraphLegends.PriceChanged,
    options: {
      animation: false,
      areaStyle: { opacity: 0 },
      connectNulls: false,
      data,
      emphasis: { disabled: true, scale: false },
      itemStyle: { color, borderWidth: 0 },
      lineStyle: { opacity: 0, width: 1 },
      showAllSymbol: true,
      showSymbol: true,
      silent: true,
      symbol: 'circle',
      symbolSize: 8,
      tooltip: { show: false },
      z: 8
    }
  }
}

/** Returns the largest value, rounded up to one significant digit: 37 becomes 40. */
export function computeYAxisMax(points: ChartPoint[]): number {
  const largest = points.reduce((most, { y }) => Math.max(most, y), 0)
  if (largest <= 0) return 10
  const power = 10 ** Math.floor(Math.log10(largest))
  return Math.ceil(largest / power) * power
}

/**
 * Number of steps on the axis, by the first digit of its maximum. The chart library's own steps would leave a narrow
 * one at the top.
 */
const stepsOf = [1, 5, 4, 3, 4, 5, 3, 7, 4, 3]

/** Returns the step that divides the axis evenly into whole numbers. */
export const computeYAxisInterval = (max: number): number => Math.max(1, max / stepsOf[Number(String(max)[0])]!)

/** Hides labels with fractions, because all counts are whole numbers. */
export function formatYAxisLabel(value: number | string): string {
  const number = Number(value)
  return Number.isInteger(number) ? String(number) : ''
}
