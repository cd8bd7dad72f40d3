import { dayjs } from '@core/dates/dayjs'
import { useIsAvailableFeatureAgent } from '../../../kit/hooks/useIsAvailableFeatureAgent'
import { calculateBookingStartDate } from '../../../stores/featured-agent/bookings'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { ListingPriorityTabKeys, RankFeaturedAgentType } from '../../../stores/featured-agent/keys'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { BOOKING_DURATION } from './constants'
import type { RankType } from './propertyTypes'

type LocatedListing = Pick<Listing, 'property' | 'location' | 'pointOfInterest'>

/** Returns the ID of the project or estate whose featured-agent slot suits the listing, or an empty string. */
export function getPropertyId(type: RankType, { property, location }: Pick<Listing, 'property' | 'location'>): string {
  if (type === RankFeaturedAgentType.Hdb) return String(location?.hdbEstateCode ?? '')
  return type === RankFeaturedAgentType.Condo ? String(property?.id ?? '') : ''
}

/**
 * Returns whether the listing is for sale or for rent. Each slot has a priority listing for sale and another one for
 * rent.
 */
export const getListingType = ({ typeCode }: Pick<Listing, 'typeCode'>) =>
  typeCode === ListingPriorityTabKeys.Sale ? ListingPriorityTabKeys.Sale : ListingPriorityTabKeys.Rent

const isDefined = <T>(value: T | null | undefined): value is T => value !== null && value !== undefined

/** Returns the start date and the price for booking the slot now. */
function offerOf(slot: FeaturedAgentSlot | undefined) {
  const startDate = calculateBookingStartDate(slot?.availableDate)
  const charge = slot?.creditCharge?.[BOOKING_DURATION.id]
  return {
    startDate,
    bookingDate: startDate,
    /** Whether the price is known. A missing price doesn't mean free. */
    isPriced: isDefined(charge),
    creditToBeCharged: charge ?? 0,
    fullCredit: slot?.creditCharge?.full ?? 0,
    hasAlreadyBooked: (slot?.bookings?.length ?? 0) > 0,
    slotOpeningDate: slot?.slotOpeningDate
  }
}

/** Returns the last day of a booking that starts on this day. */
export const lastDayOf = (start: Date): Date =>
  dayjs(start)
    .add(BOOKING_DURATION.days - 1, 'day')
    .toDate()

/** Returns whether this agent can book featured-agent slots for 30 days. Must be called in an observer. */
export function useIsSlotSold(): boolean {
  const { data } = useStore().features
  return useIsAvailableFeatureAgent().isAvailableFA && !data['30days-booking-period']
}

/** Returns the featured-agent offers for the listing's property and nearby stations. Must be called in an observer. */
export function useRankFA(listing: LocatedListing, type: RankType) {
  const { balanceCredit, featuredAgent } = useStore()
  const slots = useIsSlotSold() ? featuredAgent.listingDataByProperty : {}
  // If the balance is unknown, offer all slots, and let the payment check the balance.
  const balance = balanceCredit.prime?.amount ?? Number.POSITIVE_INFINITY
  const faPropertyData: FeaturedAgentSlot | undefined = slots[getPropertyId(type, listing)]
  const offer = offerOf(faPropertyData)

  const stations = listing.pointOfInterest?.mrt
  const found = (stations ?? []).flatMap(({ id }) => slots[id] ?? [])
  // Offer each station only once, because all its entrances share one slot.
  const affordable = new Map(
    found
      .filter(slot => offerOf(slot).creditToBeCharged <= balance && slot.noOfAvailableSlots !== 0)
      .map(slot => [slot.transitId, slot])
  )
  return {
    ...offer,
    faPropertyData,
    duration: BOOKING_DURATION,
    isCreditInsufficient: offer.creditToBeCharged > balance,
    noOfAvailableSlots: faPropertyData?.noOfAvailableSlots,
    mrtDataList: [...affordable.values()].map(slot => ({
      ...offerOf(slot),
      transitName: slot.transitName,
      objectId: slot.objectId,
      faTypeLabel: slot.faTypeLabel
    })),
    mrtExistsForAllPoi: isDefined(stations) && found.length === stations.length
  }
}

export type RankFA = ReturnType<typeof useRankFA>
export type StationOffer = RankFA['mrtDataList'][number]
