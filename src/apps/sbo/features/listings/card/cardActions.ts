import type { Listing } from '../../../stores/listings/Listing'
import { actionsOf, type ListingAction } from '../actions/actionTable'

/** What a card has buttons for. The rest is on the listing's sheet, and on its overview. */
const onCards = ['duplicate', 'delete', 'readvertise', 'upgrade', 'reactivate'] as const satisfies ListingAction[]

export type CardAction = (typeof onCards)[number]

export const cardActionsOf = (listing: Listing): CardAction[] => {
  const allowed = actionsOf(listing)
  return onCards.filter(action => allowed.includes(action))
}
