export const overviewTexts = {
  listing_overview: 'Listing'
}
