import { listingOrders } from '../../constants/listingOrders'
import { ListingStatusCodes } from '../../constants/listings'
import { type Sort, SortOrder, SortParam } from '../../constants/sorting'

/** Of orders that agents are not offered. */
const labels: Partial<Record<SortParam, string>> = {
  [SortParam.CreatedDate]: 'Most Recent',
  [SortParam.EndDate]: 'Expiring: Sooner to Later'
}

/** What reports call an order of the listings; `page` is the status on show. */
export function getSortingType({ sortOption, order }: Sort, page?: string): string {
  if (sortOption === SortParam.StartDate && order !== SortOrder.Ascending) {
    return page === ListingStatusCodes.Past ? 'Expiring: Later to Sooner' : 'Most Recent'
  }
  return listingOrders.find(({ option }) => option?.sortOption === sortOption)?.report ?? labels[sortOption] ?? ''
}
