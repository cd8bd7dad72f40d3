export const en = {
  'web.insights': 'Insights',
  'web.open_in_tab': 'Open in a new tab',
  'web.not_loaded': 'This page couldn’t be loaded. Please try again later.',
  'web.invoice_failed': 'The invoice couldn’t be downloaded. Please try again.'
} as const
