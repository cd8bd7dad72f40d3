/** Quick filters that don't open a bottom sheet. */
export const QuickFilterType = { Search: 'SEARCH' } as const
export type QuickFilterType = (typeof QuickFilterType)[keyof typeof QuickFilterType]
