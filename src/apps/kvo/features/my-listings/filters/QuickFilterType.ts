/** What the filter bar can open besides its bottom sheets. */
export const QuickFilterType = { Search: 'SEARCH' } as const
export type QuickFilterType = (typeof QuickFilterType)[keyof typeof QuickFilterType]
