import { RankFeaturedAgentType } from '../../../stores/featured-agent/keys'
import type { Listing } from '../../../stores/listings/Listing'
import { canBeReposted } from '../actions/canBeReposted'
import { ACTIONS, type RankAction } from './constants'
import { getExpectedCredit, productOf } from './credits'
import type { RankType } from './propertyTypes'
import type { RankFA, StationOffer } from './useRankFA'

/** Returns whether a slot can be booked today. */
export const isBookable = ({
  isPriced,
  hasAlreadyBooked,
  slotOpeningDate
}: Pick<StationOffer, 'isPriced' | 'hasAlreadyBooked' | 'slotOpeningDate'>) =>
  isPriced && !hasAlreadyBooked && !slotOpeningDate

interface ActionInputs {
  type: RankType
  fa: RankFA
  /** Balance in ad credits. If undefined, all actions are offered, and the balance is checked during the payment. */
  balance: number | undefined
}

/** Returns what the agent can do now to improve the listing's rank. */
export function getRankActions(listing: Listing, { type, fa, balance }: ActionInputs): RankAction[] {
  const isAvailable = (action: RankAction) => {
    const product = productOf(listing, action)
    // A product without a price is free. But if the listing has no prices at all, the cost is unknown.
    return Boolean(listing.charges) && product !== undefined && !product.isActive && !product.isDisabled
  }
  const isPayable = (action: RankAction) => getExpectedCredit(listing, action) <= (balance ?? Number.POSITIVE_INFINITY)
  const hasSlot =
    type !== RankFeaturedAgentType.Others && !!fa.faPropertyData && !!fa.noOfAvailableSlots && isBookable(fa)

  const offers: [action: RankAction, isOffered: boolean, isPayable: boolean][] = [
    [ACTIONS.REPOST, isAvailable(ACTIONS.REPOST) && canBeReposted(listing), isPayable(ACTIONS.REPOST)],
    [ACTIONS.ZEPHRA, isAvailable(ACTIONS.ZEPHRA), isPayable(ACTIONS.ZEPHRA)],
    [ACTIONS.FEATURED_AGENT, hasSlot, !fa.isCreditInsufficient],
    [ACTIONS.MRT_FA, fa.mrtDataList.some(isBookable), true]
  ]
  const offered = offers.filter(([, isOffered]) => isOffered)
  const payable = offered.filter(([, , isWithinBalance]) => isWithinBalance).map(([action]) => action)
  return payable.length > 0 || offered.length === 0 ? payable : [ACTIONS.NOT_ENOUGH_CREDITS]
}
