import type { TextId } from '../texts/Texts'
import { type Sort, SortOrder, SortParam } from './sorting'

interface ListingOrder {
  title: TextId
  description: TextId
  /** Sort parameters for the request. Undefined for the default order. */
  option?: Required<Sort>
  /** Label in reports. */
  report?: string
}

const { Ascending, Descending } = SortOrder

/** Sort orders of "My listings". */
export const listingOrders: readonly ListingOrder[] = [
  { title: 'sort.recent', description: 'sort.recent_description' },
  {
    title: 'sort.oldest',
    description: 'sort.oldest_description',
    option: { sortOption: SortParam.StartDate, order: Ascending },
    report: 'Expiring: Sooner to Later'
  },
  {
    title: 'sort.price',
    description: 'sort.high_to_low',
    option: { sortOption: SortParam.Price, order: Descending },
    report: 'Price: High to Low'
  },
  {
    title: 'sort.floor_area',
    description: 'sort.high_to_low',
    option: { sortOption: SortParam.FloorArea, order: Descending },
    report: 'Floor Area: High to Low'
  },
  {
    title: 'sort.quality',
    description: 'sort.high_to_low',
    option: { sortOption: SortParam.QualityScore, order: Descending },
    report: 'Quality Score: High to Low'
  },
  {
    title: 'sort.name',
    description: 'sort.a_to_z',
    option: { sortOption: SortParam.Name, order: Ascending },
    report: 'Name: A to Z'
  }
]
