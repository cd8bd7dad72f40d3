import {
  calculateBarRadius,
  customFillBarColor,
  formattingCrossAxisTick,
  generateChartData,
  labelTooltip
} from './chartData'

afterEach(() => jest.useRealTimers())

const values = (start: string, end: string, results: Parameters<typeof generateChartData>[2] = []) =>
  generateChartData(start, end, results).map(({ value }) => value)

test('has a point for each day, with results assigned by day number', () => {
  const results = [
    { daySequenceNumber: 2, value: '5' },
    { daySequenceNumber: 0, value: 7 },
    { daySequenceNumber: 4, value: 8 }
  ]
  expect(values('2026-02-27', '2026-03-01', results)).toEqual([0, 5, 0])
  expect(generateChartData('2026-02-27', '2026-03-01', []).map(({ dateTime }) => new Date(dateTime).getDate())).toEqual(
    [27, 28, 1]
  )
  expect(values('2026-03-01', '2026-03-01')).toEqual([0])
  expect(values('2026-03-02', '2026-03-01')).toEqual([])
  expect(values('', '2026-03-01')).toEqual([])
})

test.each([
  [0, []],
  [7, [1, 2, 3, 4, 5, 6, 7]],
  [10, [1, 3, 5, 7, 9]],
  [30, [1, 6, 11, 16, 21, 26]]
])('of %d days, labelled: %p', (count, days) => {
  const data = Array.from({ length: count }, (_, index) => ({ dateTime: index + 1, value: 0 }))
  expect(formattingCrossAxisTick(data)).toEqual(days)
})

test('many bars are less round', () => {
  expect([0, 14, 15, 30, 45, 60].map(calculateBarRadius)).toEqual([4, 4, 4, 2, 0, -2])
})

test('today has its own colour, and days without a value no tooltip', () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 14) })
  const day = (date: number, value = 0) => ({ dateTime: new Date(2026, 0, date).getTime(), value })
  expect([4, 5, 6].map(date => customFillBarColor(day(date)))).toEqual(['#9ED8DA', '#0FB9BF', '#9ED8DA'])
  expect([labelTooltip(day(5, 3)), labelTooltip(day(5))]).toEqual(['5 Jan\n 3', ''])
})
