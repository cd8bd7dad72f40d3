export const texts = {
  listing_report: 'Listing report',
  quarlo: 'Quarlo',
  quarlo_tip_title: 'Quarlo is here',
  quarlo_tip: 'See what homes have really sold for. You’ll find it under “Insights”.'
} as const
