import { listingOrders } from '../../constants/listingOrders'
import { ListingStatusCodes } from '../../constants/listings'
import { type Sort, SortOrder, SortParam } from '../../constants/sorting'

/** Analytics labels of sort orders that aren't in the sort menu. */
const labels: Partial<Record<SortParam, string>> = {
  [SortParam.CreatedDate]: 'Most Recent',
  [SortParam.EndDate]: 'Expiring: Sooner to Later'
}

/** Returns the analytics label of a sort order. `page` is the status of the listings on the current page. */
export function getSortingType({ sortOption, order }: Sort, page?: string): string {
  if (sortOption === SortParam.StartDate && order !== SortOrder.Ascending) {
    return page === ListingStatusCodes.Past ? 'Expiring: Later to Sooner' : 'Most Recent'
  }
  return listingOrders.find(({ option }) => option?.sortOption === sortOption)?.report ?? labels[sortOption] ?? ''
}
