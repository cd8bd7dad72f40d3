import type { TextId } from '../texts/Texts'

/** By what the agent's listings can be sorted. */
export const SortParam = {
  CreatedDate: 'created_date',
  StartDate: 'start_date',
  Performance: 'performance',
  Price: 'price',
  FloorArea: 'floorarea',
  QualityScore: 'quality_score',
  Name: 'name',
  EndDate: 'end_date',
  UpdatedDate: 'updated_date',
  Date: 'date',
  Leads: 'leads',
  Impressions: 'impression',
  Views: 'views'
} as const
export type SortParam = (typeof SortParam)[keyof typeof SortParam]

export const SortOrder = { Ascending: 'asc', Descending: 'desc' } as const
export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder]

export interface Sort {
  sortOption: SortParam
  /** Without one, names go up and all else goes down. */
  order?: SortOrder
}

export interface ListingOrder {
  title: TextId
  description: TextId
  /** The usual order has none. */
  option?: Required<Sort>
  /** What reports call it. */
  report?: string
}

const { Ascending, Descending } = SortOrder

/** In which agents can have "My listings". */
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
