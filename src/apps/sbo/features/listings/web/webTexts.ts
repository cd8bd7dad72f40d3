export const webTexts = {
  my_listings_page: 'My listings'
}
