export const en = {
  'web.insights': 'Insights',
  'web.open_in_tab': 'Open in a new tab',
  'web.not_loaded': 'This page could not be loaded.',
  'web.invoice_failed': 'The invoice could not be downloaded. Please try again.'
} as const
