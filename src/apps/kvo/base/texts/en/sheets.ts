/** Bottom sheets, cards, bars and modals. */
export const sheets = {
  'scrollable_tabs.search': 'Search'
} as const
