import type { LpiOverview } from '../data/records'
import { buildChartData, type ChartPoint } from './chartData'
import { badgesOf, changeOfDay } from './Popover'
import {
  computeYAxisInterval,
  computeYAxisMax,
  formatYAxisLabel,
  makeAdProductMarkerLines,
  makePriceUpdateDateSet,
  makePriceUpdateMarkerSeries,
  mapToPlotData
} from './series'

const overview: LpiOverview = {
  totalImpressions: 0,
  totalViews: 12,
  totalLeads: 0,
  ingestedAt: '',
  trendData: [
    { date: '2026-03-01', views: 4, zephra: true },
    { date: '2026-03-03', views: 8, promoted: true }
  ]
}
const days = ['2026-03-01', '2026-03-02', '2026-03-03', '2026-03-04']

test('the graph shows every day of the period, with its ad products', () => {
  const { lineChartData, maxYValue } = buildChartData('views', overview, days)
  expect(lineChartData.map(({ x, y }) => [x, y])).toEqual([
    ['2026-03-01', 4],
    ['2026-03-02', 0],
    ['2026-03-03', 8],
    ['2026-03-04', 0]
  ])
  const rows = mapToPlotData(lineChartData, maxYValue)
  expect(rows.map(row => row.promotedMarker)).toEqual([null, null, 16, null])
  expect(makeAdProductMarkerLines(rows, 'zephra', 'red', 2).map(({ xAxis }) => xAxis)).toEqual(['2026-03-01'])
  expect(buildChartData('views', overview, []).isDataAvailable).toBe(false)
})

test('a price change is marked on the line, unless it lies outside the period', () => {
  const rows = mapToPlotData(buildChartData('views', overview, days).lineChartData, 16)
  const mark = (date: string) => makePriceUpdateMarkerSeries(rows, makePriceUpdateDateSet([{ date }]), 'red')
  expect(mark('2026-03-03T08:00:00')).toMatchObject({ options: { data: [null, null, 8, null] } })
  expect(mark('2026-04-01')).toBeNull()
})

test.each([
  [[], 10, 2],
  [[0], 10, 2],
  [[1], 1, 1],
  [[7], 7, 1],
  [[37, 5], 40, 10],
  [[92], 100, 20],
  [[120], 200, 50],
  [[1234], 2000, 500]
])('the axis for %j ends at %i, in steps of %i', (counts, most, step) => {
  expect(computeYAxisMax(counts.map(y => ({ y }) as ChartPoint))).toBe(most)
  expect(computeYAxisInterval(most)).toBe(step)
})

test.each([
  [40, '40'],
  ['3', '3'],
  [2.5, ''],
  ['many', '']
])('the axis labels %j as "%s"', (value, label) => expect(formatYAxisLabel(value)).toBe(label))

test('two price changes on one day are combined', () => {
  const change = (time: string, oldPrice: number, newPrice: number) => ({ date: `2026-03-${time}`, oldPrice, newPrice })
  const changes = [change('02T09:00:00', 3, 4), change('01T15:00:00', 2, 3), change('01T09:00:00', 1, 2)]
  expect(changeOfDay(changes, '2026-03-01')).toMatchObject({ oldPrice: 1, newPrice: 3 })
  expect(changeOfDay(changes, '2026-03-03')).toBeUndefined()
})

test('only known flags that are exactly `true` get a badge', () => {
  const point = { date: '2026-03-01', zephra: true, boost: true, repost: 1, isWeekend: true } as never
  expect(badgesOf(point, { date: '2026-03-01' })).toEqual(['zephra', 'boost', 'priceChanged'])
})
