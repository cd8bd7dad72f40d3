import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { toMarketTime } from '@core/dates/marketClock'
import { readDate } from '@core/dates/readDate'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import type { FeaturedAgentBooking, FeaturedAgentSlot } from './FeaturedAgentSlot'

type SlotWithBookings = Pick<FeaturedAgentSlot, 'bookings'>

/** Returns the current time in the market's time zone, because booking dates use that zone wherever the agent is. */
const now = () => toMarketTime(dayjs())

/** Returns the end of a booking, which is the end of its last day. */
const endOf = ({ endDate }: FeaturedAgentBooking): Dayjs | undefined => readDate(endDate)?.endOf('day')

const isOver = (booking: FeaturedAgentBooking): boolean => !endOf(booking)?.isAfter(now())

export const sortBookingsByStartDateDesc = (bookings: readonly FeaturedAgentBooking[]): FeaturedAgentBooking[] =>
  [...bookings].sort((a, b) => (readDate(b.startDate)?.valueOf() ?? 0) - (readDate(a.startDate)?.valueOf() ?? 0))

export const getIsBookingDateInFuture = ({ startDate }: FeaturedAgentBooking): boolean =>
  readDate(startDate)?.isAfter(now()) === true

export const getCurrentBooking = (
  bookings: readonly FeaturedAgentBooking[] | null | undefined
): FeaturedAgentBooking | undefined =>
  sortBookingsByStartDateDesc(bookings ?? []).find(booking => !getIsBookingDateInFuture(booking) && !isOver(booking))

/** Whether the agent has an active or future booking for the slot. */
export const getIsSlotActive = ({ bookings }: SlotWithBookings): boolean =>
  bookings?.some(each => !isOver(each)) === true

/** Returns the first day that can be booked: `available`, or today if that date has passed. */
export function calculateBookingStartDate(available?: string | null): Date {
  const today = now().startOf('day')
  const first = readDate(available)
  return (first?.isAfter(today) ? first.startOf('day') : today).toDate()
}

/** Returns the booking that ends last, unless it is over. Extensions are separate bookings. */
export const getLastBooking = ({ bookings }: SlotWithBookings): FeaturedAgentBooking | undefined =>
  (bookings ?? []).filter(each => !isOver(each)).sort((a, b) => Number(endOf(b)) - Number(endOf(a)))[0]

/** Returns the first day of an extension, which is the day after the last booking. */
export const calculateNextExtensionStartDate = (slot: SlotWithBookings): Date | undefined => {
  const last = getLastBooking(slot)
  return last && endOf(last)?.add(1, 'day').startOf('day').toDate()
}

/** Returns the booking after the active one. */
export const getNextBooking = ({ bookings }: SlotWithBookings): FeaturedAgentBooking | undefined =>
  getCurrentBooking(bookings) && sortBookingsByStartDateDesc(bookings ?? []).find(getIsBookingDateInFuture)

/** Returns the formatted end date of the agent's last booking. */
export function getExtendEndDateFormatted(slot: SlotWithBookings, locale?: string): string | undefined {
  const booking = getLastBooking(slot)
  return booking && formatISODateForCurrentLocale(booking.endDate, 'DD MMM YYYY', locale)
}
