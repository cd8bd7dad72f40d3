/** Sort criteria for the agent's listings. */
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
  /** Defaults to ascending for names, and to descending for all other criteria. */
  order?: SortOrder
}
