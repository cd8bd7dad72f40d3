import { dayjs } from '@core/dates/dayjs'
import type { MonthPrice, Period } from '../data/records'

/** Returns all months of the period. Those without sales have no price, which leaves a gap in the chart. */
export function monthsOf({ startDate, endDate }: Period, prices: MonthPrice[]) {
  const priceByMonth = new Map(prices.map(({ month, medianPrice }) => [month, medianPrice]))
  const count = dayjs(endDate).startOf('month').diff(dayjs(startDate).startOf('month'), 'month') + 1
  return Array.from({ length: count }, (_, index) => {
    const label = dayjs(startDate).add(index, 'month').format('YYYY-MM')
    return { label, medianPrice: priceByMonth.get(label) ?? null }
  })
}
