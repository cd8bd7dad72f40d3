/** What else the bar above the list opens, beside its sheets. */
export const QuickFilterType = { Search: 'SEARCH' } as const
export type QuickFilterType = (typeof QuickFilterType)[keyof typeof QuickFilterType]
