import { BuildProfile } from '@platform/BuildProfile'
import { type Dayjs, dayjs } from './dayjs'

/** In minutes. The markets know no summer time. */
const aheadOfDevice = (date: Dayjs) => (BuildProfile.current === BuildProfile.Thailand ? 420 : 480) - date.utcOffset()

/** A date that reads on this device as the moment does on the market's clocks. */
export function asInMarket(moment: Dayjs): Dayjs {
  const date = moment.add(aheadOfDevice(moment), 'minute')
  // In between, the device may have gone over to summer time.
  const local = date.add(moment.utcOffset() - date.utcOffset(), 'minute')
  // An hour that it leaves out there reads as the next one. Where that is midnight, the day would be the one before.
  return local.add(Math.max(0, date.utcOffset() - local.utcOffset()), 'minute')
}

/** The moment at which the market's clocks read as this date does on this device. */
export const momentInMarket = (date: Dayjs): Dayjs => date.subtract(aheadOfDevice(date), 'minute')

/** For calendars, which know the device's days alone: the market's day of a moment, and the moment at which it begins. */
export const marketDate = (moment?: string | null): Date => asInMarket(dayjs(moment ?? undefined)).toDate()
export const startInMarket = (day: Date): Date => momentInMarket(dayjs(day).startOf('day')).toDate()
