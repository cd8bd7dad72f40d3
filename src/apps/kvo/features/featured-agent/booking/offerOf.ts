import { dayjs } from '@core/dates/dayjs'
import { calculateBookingStartDate, calculateNextExtensionStartDate } from '../../../stores/featured-agent/bookings'
import { getTabDuration } from '../../../stores/featured-agent/bookingTabs'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import type { BookingDuration } from '../../../stores/featured-agent/keys'

export interface OfferKind {
  /** Whether the agent reserves a slot that isn't open yet. */
  isReserveAction?: boolean
  /** Whether the agent extends an existing booking. */
  isExtension?: boolean
}

function startOf(slot: FeaturedAgentSlot, { isReserveAction, isExtension }: OfferKind): Date {
  if (isExtension) return calculateNextExtensionStartDate(slot) ?? calculateBookingStartDate()
  return calculateBookingStartDate((isReserveAction && slot.slotOpeningDate) || slot.availableDate)
}

/** Returns the dates and price of a booking. Without a duration, `bookingCharge` is null. */
export function offerOf(slot: FeaturedAgentSlot, durationTabKey: BookingDuration | undefined, kind: OfferKind = {}) {
  const startDate = startOf(slot, kind)
  const duration = durationTabKey ? getTabDuration(durationTabKey) : 0
  const endDate = dayjs(startDate)
    .add(duration - 1, 'day')
    .toDate()
  const bookingCharge = (durationTabKey && slot.creditCharge?.[durationTabKey]) ?? null
  const full = slot.creditCharge?.full ?? 0
  return { startDate, endDate, duration, bookingCharge, fullCredit: full > (bookingCharge ?? full) ? full : undefined }
}
