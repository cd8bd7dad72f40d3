import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { readDate } from '@core/dates/readDate'
import { ofMarket } from '../constants/build'

/** In minutes. The markets know no summer time. */
const aheadOfUtc = ofMarket({ sg: 480, my: 480, th: 420 })
const aheadOfDevice = (date: Dayjs) => aheadOfUtc - date.utcOffset()

/** A date that reads on this device as the moment does on the market's clocks. */
export const asInMarket = (moment: Dayjs): Dayjs => moment.add(aheadOfDevice(moment), 'minute')

/** The market's date so many months from now, as "2026-01-31". A day that a shorter month lacks runs over into the next. */
export function marketDay(months = 0): string {
  const date = asInMarket(dayjs()).toDate()
  date.setMonth(date.getMonth() + months)
  return dayjs(date).format('YYYY-MM-DD')
}

/** The moment that a service tells without a zone: by the market's clocks, wherever the agent is. */
export function readMarketTime(text: string | null | undefined): Dayjs | undefined {
  const date = readDate(text)
  return date?.subtract(aheadOfDevice(date), 'minute')
}
