import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { asInMarket } from '@core/dates/marketClock'
import { readDate } from '@core/dates/readDate'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import type { FeaturedAgentBooking, FeaturedAgentSlot } from './FeaturedAgentSlot'

type Booked = Pick<FeaturedAgentSlot, 'bookings'>

/** The days of bookings are the market's, wherever the agent is. */
const now = () => asInMarket(dayjs())

/** Bookings last until the end of their last day. */
const endOf = ({ endDate }: FeaturedAgentBooking): Dayjs | undefined => readDate(endDate)?.endOf('day')

const isOver = (booking: FeaturedAgentBooking): boolean => !endOf(booking)?.isAfter(now())

export const sortBookingsByStartDateDesc = (bookings: readonly FeaturedAgentBooking[]): FeaturedAgentBooking[] =>
  [...bookings].sort((a, b) => (readDate(b.startDate)?.valueOf() ?? 0) - (readDate(a.startDate)?.valueOf() ?? 0))

export const getIsBookingDateInFuture = ({ startDate }: FeaturedAgentBooking): boolean =>
  readDate(startDate)?.isAfter(now()) === true

/** The one that runs now. */
export const getCurrentBooking = (
  bookings: readonly FeaturedAgentBooking[] | null | undefined
): FeaturedAgentBooking | undefined =>
  sortBookingsByStartDateDesc(bookings ?? []).find(booking => !getIsBookingDateInFuture(booking) && !isOver(booking))

/** Whether the agent has the slot, now or soon. */
export const getIsSlotActive = ({ bookings }: Booked): boolean => bookings?.some(each => !isOver(each)) === true

/** The first day of a booking that is made now. The slot may have been read yesterday. */
export function calculateBookingStartDate(available?: string | null): Date {
  const today = now().startOf('day')
  const first = readDate(available)
  return (first?.isAfter(today) ? first.startOf('day') : today).toDate()
}

/** The one that ends last, unless it is over. An extension is a booking of its own. */
export const getLastBooking = ({ bookings }: Booked): FeaturedAgentBooking | undefined =>
  (bookings ?? []).filter(each => !isOver(each)).sort((a, b) => Number(endOf(b)) - Number(endOf(a)))[0]

/** An extension follows on the last booking. */
export const calculateNextExtensionStartDate = (slot: Booked): Date | undefined => {
  const last = getLastBooking(slot)
  return last && endOf(last)?.add(1, 'day').startOf('day').toDate()
}

/** The booking that follows on the one that runs now. */
export const getNextBooking = ({ bookings }: Booked): FeaturedAgentBooking | undefined =>
  getCurrentBooking(bookings) && sortBookingsByStartDateDesc(bookings ?? []).find(getIsBookingDateInFuture)

/** Until when the agent has the slot, to be read. */
export function getExtendEndDateFormatted(slot: Booked, locale?: string): string | undefined {
  const booking = getLastBooking(slot)
  return booking && formatISODateForCurrentLocale(booking.endDate, 'DD MMM YYYY', locale)
}
