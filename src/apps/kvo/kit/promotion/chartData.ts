import { formatDate } from '@core/dates/formatDate'
import { readDate } from '@core/dates/readDate'
import { Colors } from '../theme/Colors'

/** Result of one day of a promotion. */
export interface DayResult {
  /** Number of the day in the promotion, starting at 1. */
  daySequenceNumber: number
  value: number | string
}

export interface ChartPoint {
  /** Local midnight, in ms since 1970. */
  dateTime: number
  value: number
}

/** Returns a point for each day from the first to the last. Days without a result are 0. */
export function generateChartData(startDate: string, endDate: string, results: readonly DayResult[]): ChartPoint[] {
  const start = readDate(startDate, 'YYYY-MM-DD')
  const end = readDate(endDate, 'YYYY-MM-DD')
  if (!start || !end) return []
  const count = Math.max(0, Math.round(end.diff(start, 'day', true) + 1))
  return Array.from({ length: count }, (_, index) => ({
    dateTime: start.add(index, 'day').valueOf(),
    value: Number(results.find(({ daySequenceNumber }) => daySequenceNumber === index + 1)?.value ?? 0)
  }))
}

/** Returns the corner radius of a chart's bars, which is smaller for many bars. 0 or less means square corners. */
export const calculateBarRadius = (count: number): number => (count < 15 ? 4 : 4 - ((count - 15) / 15) * 2)

export const crossAxisTickFormate = (dateTime: number): string => formatDate(dateTime, 'D MMM', 'gregorian')

/** Splits a list into at most `count` parts of the same size. */
export function chunkIntoN<T>(list: readonly T[], count: number): T[][] {
  const size = Math.ceil(list.length / count)
  const parts = Array.from({ length: count }, (_, index) => list.slice(index * size, (index + 1) * size))
  return parts.filter(part => part.length > 0)
}

/** Returns the days that have a label below the chart. */
export const formattingCrossAxisTick = (data: readonly ChartPoint[]): number[] =>
  chunkIntoN(data, 7).map(([first]) => first!.dateTime)

export const isToday = (dateTime: number): boolean => new Date(dateTime).toDateString() === new Date().toDateString()

export const customFillBarColor = ({ dateTime }: ChartPoint): string =>
  isToday(dateTime) ? Colors.java : Colors.aquaIsland

export const labelTooltip = ({ dateTime, value }: ChartPoint): string =>
  value ? `${crossAxisTickFormate(dateTime)}\n ${value}` : ''
