import { dayjs } from '@core/dates/dayjs'
import { toDay } from '@core/dates/days'
import type { Refusal } from '@core/payments/faults'
import { type Outcome, UnreadableResponse } from '@core/payments/SinglePayments'
import { NOOP } from '../../base/constants/common'
import { originOf } from '../credits/originOf'
import type { FeaturedAgent } from './FeaturedAgent'
import type { FeaturedAgentSlot } from './FeaturedAgentSlot'
import { mapTabToListingsDataKey, slotIdentifier, typeIdentifier } from './slotTypes'

interface SlotBooking {
  slot: FeaturedAgentSlot
  /** Duration of the booking, in days. */
  duration: number
  /** The price that the agent was shown, in prime credits. */
  bookingCharge: number | null | undefined
  startDate: Date
  tabKey: string
  /** Section of a new launch: condominiums or commercial buildings. See `NewLaunchesKey`. */
  sectionKey?: string
}

interface SlotExtension extends Omit<SlotBooking, 'slot' | 'bookingCharge'> {
  slotData: FeaturedAgentSlot
  charge: number | null | undefined
}

/**
 * Called if a booking isn't confirmed. `reason` is an error message or, if booking hasn't opened yet, the opening date.
 * `code` shows whether the outcome is unknown.
 */
type BookingFailureCallback = (reason: string | undefined, code: Refusal['code']) => unknown

/** Called with the slot, including the new booking. The rest of the slot's data may be outdated. */
type BookingSuccessCallback = (slot: FeaturedAgentSlot) => unknown

interface BookingResponse {
  status?: number
  result?: { code?: number; values?: { openingDate?: string[] | null } | null } | null
}

const notOpenYet = 10008

interface Request {
  action: 'bookSlot' | 'reserveBooking' | 'extendBooking'
  log: string
  showsLoader?: boolean
}

function pay(
  store: FeaturedAgent,
  { action, log, showsLoader }: Request,
  { slot, duration, bookingCharge, startDate, tabKey, sectionKey }: SlotBooking,
  successCallback: BookingSuccessCallback,
  failureCallback: BookingFailureCallback
): Promise<Outcome> {
  const type = typeIdentifier({ tabKey, sectionKey })
  const bookingKeys = ({ bookings }: FeaturedAgentSlot) => (bookings ?? []).map(({ id, endDate }) => `${id} ${endDate}`)
  const withBooking = (): FeaturedAgentSlot => {
    const endDate = toDay(dayjs(startDate).add(duration - 1, 'day'))
    // Use 0 as the ID until the next reload returns the service's own ID.
    const booking = { id: 0, startDate: toDay(startDate), endDate, credits: bookingCharge }
    return { ...slot, isExtensible: false, bookings: [booking, ...(slot.bookings ?? [])] }
  }
  let reloadedSlot: FeaturedAgentSlot | null = null
  return store.payments.pay<BookingResponse, string[]>({
    subjects: [`slot ${type} ${slot.objectId}`],
    product: action === 'extendBooking' ? 'extension' : 'booking',
    credits: 'prime',
    charge: bookingCharge,
    order: `${duration}`,
    before: () => bookingKeys(slot),
    showsLoader: showsLoader,
    log,
    send: () =>
      store.requests.book(action, {
        type,
        noOfDays: duration,
        expectedCredits: bookingCharge,
        startDate: toDay(startDate),
        origin: originOf('featuredAgent'),
        ...slotIdentifier(tabKey, slot)
      }),
    refusalOf: ({ status, result }) => {
      if (status === 0) return undefined
      const { code, values } = result ?? {}
      if (typeof status !== 'number' && !code) throw new UnreadableResponse()
      const isEarly = action === 'bookSlot' && code === notOpenYet
      return { code, description: isEarly ? values?.openingDate?.[0] : undefined }
    },
    reread: () =>
      store.reloadSlot(slot, tabKey, found => {
        reloadedSlot = found
      }),
    isDone: async previousKeys =>
      reloadedSlot !== null && bookingKeys(reloadedSlot).some(name => !previousKeys.includes(name)),
    onSuccess: response => {
      const booked = (!response && reloadedSlot) || withBooking()
      // The reload may be late or fail, so add the booking now. Otherwise, agents could book twice.
      store.mergedNewSlotData({ newSlotData: booked, dataKey: mapTabToListingsDataKey(tabKey) })
      return successCallback(booked)
    },
    onFailure: ({ code, description }) => failureCallback(description, code)
  })
}

/** Books a slot. The caller has to show the global loader. */
export function bookSlot(
  this: FeaturedAgent,
  booking: SlotBooking,
  successCallback: BookingSuccessCallback = NOOP,
  failureCallback: BookingFailureCallback = NOOP
): Promise<Outcome> {
  const request = { action: 'bookSlot', log: 'Error while booking slot' } as const
  return pay(this, request, booking, successCallback, failureCallback)
}

/** Reserves a slot that isn't open yet. */
export function reserveSlot(
  this: FeaturedAgent,
  booking: SlotBooking,
  successCallback: BookingSuccessCallback = NOOP,
  failureCallback: BookingFailureCallback = NOOP
): Promise<Outcome> {
  const request = { action: 'reserveBooking', log: 'Error while booking slot', showsLoader: true } as const
  return pay(this, request, booking, successCallback, failureCallback)
}

/** Extends the booking of a slot. The caller has to show the global loader. */
export function extendSlot(
  this: FeaturedAgent,
  { slotData, charge, ...extension }: SlotExtension,
  successCallback: BookingSuccessCallback = NOOP,
  failureCallback: BookingFailureCallback = NOOP
): Promise<Outcome> {
  const request = { action: 'extendBooking', log: 'Error while extending booking' } as const
  const booking = { ...extension, slot: slotData, bookingCharge: charge }
  return pay(this, request, booking, successCallback, failureCallback)
}
