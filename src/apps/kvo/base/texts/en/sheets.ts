export const sheets = {
  'scrollable_tabs.search': 'Search'
} as const
