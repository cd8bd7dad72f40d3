/** Kinds of filters. `Sub` is a filter that refines one option of another filter. */
export const MainFilterType = {
  Radio: 'radio',
  ChipSingleSelect: 'chip-singleselect',
  ChipMultiSelect: 'chip-multiselect',
  Sub: 'sub-chip-multiselect'
} as const
export type MainFilterType = (typeof MainFilterType)[keyof typeof MainFilterType]

/** Whether to reset all filters, or only those that depend on the changed one. */
export const TypeFilterReset = { Default: 'default', ItemChanged: 'item-changed' } as const
export type TypeFilterReset = (typeof TypeFilterReset)[keyof typeof TypeFilterReset]
