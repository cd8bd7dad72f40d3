import { dayjs } from '@core/dates/dayjs'
import { calculateBookingStartDate, calculateNextExtensionStartDate } from '../../../stores/featured-agent/bookings'
import { getTabDuration } from '../../../stores/featured-agent/bookingTabs'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import type { BookingDuration } from '../../../stores/featured-agent/keys'

export interface OfferKind {
  /** The slot is not open yet. */
  isReserveAction?: boolean
  /** The agent has the slot, and keeps it for longer. */
  isExtension?: boolean
}

function startOf(slot: FeaturedAgentSlot, { isReserveAction, isExtension }: OfferKind): Date {
  if (isExtension) return calculateNextExtensionStartDate(slot) ?? calculateBookingStartDate()
  return calculateBookingStartDate((isReserveAction && slot.slotOpeningDate) || slot.availableDate)
}

/** What a slot costs for so many days, and when they begin: as the agent reads it, and as it is sent. Without a duration, there is nothing to sell. */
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
