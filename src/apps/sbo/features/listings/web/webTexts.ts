export const webTexts = {
  listings_v3_onboarding_tooltip_description: 'Find, change and promote your listings on one page.',
  listings_v3_onboarding_tooltip_title: 'Your listings have a new home',
  my_listings_page: 'My listings'
} as const
