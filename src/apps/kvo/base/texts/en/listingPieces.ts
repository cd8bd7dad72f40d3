/** Texts of listing cards and their ad products. */
export const listingPieces = {
  'common.delete': 'Delete',

  'listings.your_listing_performance': 'How your listing performs',
  'listings.leader_performance': 'It’s <b>among the best</b> of all similar listings.',
  'listings.almost_leader_performance': 'It’s <b>close to the best</b> of all similar listings.',
  'listings.average_performance': 'It does <b>as well as most</b> similar listings.',
  'listings.below_average_performance': 'It’s seen <b>less often</b> than similar listings.',
  'performance.tab.disabled': 'Performance is only shown for active listings.',

  'rating_entry.rating': 'Your average rating is {rating}. See your reviews',
  'rating_entry.reviews': 'See your reviews',

  'listing_video.on_its_way': 'Uploading…',
  'media_tile.photo': 'Photo {number}',
  'media_tile.floor_plan': 'Floor plan {number}',
  'media_tile.video': 'Video {number}',
  'media_tile.virtual_tour': 'Virtual tour {number}',
  'media_tile.move_earlier': 'Move forward',
  'media_tile.move_later': 'Move back',
  'media_tile.place': 'Place {place} of {count}',

  'promotion_chart.label': 'Results by day'
} as const
