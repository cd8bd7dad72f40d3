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

/** How a filter's options are chosen; the last kind details an option of another filter. */
export const MainFilterType = {
  Radio: 'radio',
  ChipSingleSelect: 'chip-singleselect',
  ChipMultiSelect: 'chip-multiselect',
  Sub: 'sub-chip-multiselect'
} as const
export type MainFilterType = (typeof MainFilterType)[keyof typeof MainFilterType]

/** Whether all filters go back to their defaults, or only follow a change of one. */
export const TypeFilterReset = { Default: 'default', ItemChanged: 'item-changed' } as const
export type TypeFilterReset = (typeof TypeFilterReset)[keyof typeof TypeFilterReset]
