import type { Dayjs } from '@core/dates/dayjs'
import { readDate } from '@core/dates/readDate'
import { ofMarket } from '../constants/build'

/** In minutes. The markets know no summer time. */
const aheadOfUtc = ofMarket({ sg: 480, my: 480, th: 420 })
const aheadOfDevice = (date: Dayjs) => aheadOfUtc - date.utcOffset()

/** A date that reads on this device as the moment does on the market's clocks. */
export const asInMarket = (moment: Dayjs): Dayjs => moment.add(aheadOfDevice(moment), 'minute')

/** The moment that a service tells without a zone: by the market's clocks, wherever the agent is. */
export function readMarketTime(text: string | null | undefined): Dayjs | undefined {
  const date = readDate(text)
  return date?.subtract(aheadOfDevice(date), 'minute')
}
