// What other features use of the agent's listings.

export type { ActedOn } from './actions/useActionTools'
export { type ListingActions, useListingActions } from './actions/useListingActions'
export { Amenities } from './card/Amenities'
export { AmenitiesType } from './card/AmenitiesType'
export { Dot } from './card/Dot'
export { ListCardHeader } from './card/ListCardHeader'
export { ListingSheets } from './list/ListingSheets'
export { ListPlaceholder } from './list/ListPlaceholder'
export { LISTING_RANK_TIMEOUT, refreshRanksLater } from './rank/refreshRanksLater'
