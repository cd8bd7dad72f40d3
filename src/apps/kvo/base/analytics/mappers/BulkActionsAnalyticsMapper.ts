import { BaseMapper, eventPayLoadOf } from './BaseMapper'

type Ids = readonly (number | string)[]

export class BulkActionsAnalyticsMapper extends BaseMapper {
  map(
    action: {
      listingIds?: Ids
      creditsNeeded?: number
      creditsAvailable?: number
      creditsConsumed?: number
      successListingIds?: Ids
      failedListingIds?: Ids
      /** Number of listings. Only needed if `listingIds` doesn't contain all of them. */
      numberOfListings?: number
    } = {}
  ) {
    const { listingIds, successListingIds, failedListingIds, numberOfListings } = action
    return eventPayLoadOf({
      ...this.source,
      ...(listingIds && { ListingId: listingIds, 'Number of Listings': listingIds.length }),
      'Credits Needed': action.creditsNeeded || undefined,
      'Credits Available': action.creditsAvailable || undefined,
      'Credits Consumed': action.creditsConsumed || undefined,
      ...(successListingIds && {
        SuccessfulListingIds: successListingIds,
        'Number of Listings Successful': successListingIds.length
      }),
      ...(failedListingIds && {
        FailedListingIds: failedListingIds,
        'Number of Listings Failed': failedListingIds.length
      }),
      ...(numberOfListings && { 'Number of Listings': numberOfListings })
    })
  }
}
