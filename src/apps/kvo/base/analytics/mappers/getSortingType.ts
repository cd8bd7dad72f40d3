import { ListingStatusCodes } from '../../constants/listings'
import { SortOrder, SortParam } from '../../constants/sorting'

export interface SortOption {
  sortOption: SortParam
  order?: SortOrder
}

const labels: Partial<Record<SortParam, string>> = {
  [SortParam.CreatedDate]: 'Most Recent',
  [SortParam.EndDate]: 'Expiring: Sooner to Later',
  [SortParam.FloorArea]: 'Floor Area: High to Low',
  [SortParam.Name]: 'Name: A to Z',
  [SortParam.Price]: 'Price: High to Low',
  [SortParam.QualityScore]: 'Quality Score: High to Low'
}

/** What reports call an order of the listings; `page` is the status on show. */
export function getSortingType({ sortOption, order }: SortOption, page?: string): string {
  if (sortOption !== SortParam.StartDate) return labels[sortOption] ?? ''
  if (order === SortOrder.Ascending) return 'Expiring: Sooner to Later'
  return page === ListingStatusCodes.Past ? 'Expiring: Later to Sooner' : 'Most Recent'
}
