import type { Listing } from '../../../stores/listings/Listing'
import { actionsOf, type ListingAction } from '../actions/actionTable'

/** Actions with a button on the card. The other actions are on the bottom sheet and in the overview. */
const onCards = ['duplicate', 'delete', 'readvertise', 'upgrade', 'reactivate'] as const satisfies ListingAction[]

export type CardAction = (typeof onCards)[number]

export const cardActionsOf = (listing: Listing): CardAction[] => {
  const allowed = actionsOf(listing)
  return onCards.filter(action => allowed.includes(action))
}
