import { getForecastedCreditsUsageByListing, getNextRecurringRepostDate } from './autoRepostForecast'

// A Monday.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 1, 9, 30) }))
afterEach(() => jest.useRealTimers())

const at = (day: number, hour: number, minute = 0) => new Date(2026, 5, day, hour, minute)
const everyDay = [0, 1, 2, 3, 4, 5, 6]
const schedules = [{ days: everyDay, times: ['08:30', '18:00'] }]

test.each<[string, Date, Date, boolean, number | null, number]>([
  ['counts the remaining reposts of today', at(1, 0), at(2, 10), false, null, 1 + 2],
  ['counts a later first day from its start time', at(2, 8, 30), at(3, 8, 30), false, null, 1 + 2],
  ['includes the exact end time', at(2, 10), at(4, 10), false, null, 1 + 2 + 2],
  ['excludes a last day that begins at midnight', at(1, 9), at(2, 0), false, null, 1],
  ['counts an edited one from its own start', at(1, 8), at(1, 23), true, null, 2],
  ['costs nothing if it has ended', at(3, 8), at(2, 8), false, null, 0],
  ['costs nothing with an invalid end', at(1, 8), new Date(Number.NaN), false, null, 0],
  ['every 14 days', at(1, 0), at(31, 0), false, 14, 2],
  ['every 14 days, for less than 28', at(1, 0), at(28, 22), false, 14, 1]
])('%s', (_, startDate, endDate, isEditing, interval, count) => {
  const forecast = getForecastedCreditsUsageByListing(3, { schedules, startDate, endDate }, isEditing, interval)
  expect(forecast).toEqual({ count, cost: count * 3 })
})

test('a recurring repost continues until its end', () => {
  expect(getNextRecurringRepostDate(new Date(2026, 4, 10, 8), at(30, 0), 14)).toEqual(at(7, 8))
  expect(getNextRecurringRepostDate(at(1, 9, 30), at(16, 0), 14)).toEqual(at(15, 9, 30))
  expect(getNextRecurringRepostDate(at(1, 9), at(10, 0), 14)).toBeUndefined()
})
