export const texts = {
  listing_report: 'Listing report',
  quarlo: 'Quarlo'
} as const
