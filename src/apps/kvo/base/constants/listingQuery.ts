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
