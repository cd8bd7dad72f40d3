/** What cards of listings and their ad products are drawn with. */
export const listingPieces = {
  'common.delete': 'Delete',

  'listings.your_listing_performance': 'How your listing performs',
  'listings.leader_performance': 'It is <b>among the best</b> of all listings like it.',
  'listings.almost_leader_performance': 'It is <b>close to the best</b> of all listings like it.',
  'listings.average_performance': 'It does <b>as well as most</b> listings like it.',
  'listings.below_average_performance': 'It is seen <b>less often</b> than listings like it.',
  'performance.tab.disabled': 'Performance is shown while a listing is active.',

  'rating_entry.rating': 'Your average rating is {rating}. See your reviews',
  'rating_entry.reviews': 'See your reviews',

  'listing_video.on_its_way': 'Uploading…',
  'promotion_chart.label': 'Results by day'
}
