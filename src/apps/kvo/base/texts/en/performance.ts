/** Texts that rate a listing's performance and suggest actions. `{price}` is empty until the price is known. */
export const performance = {
  'performance.status.avg': 'Average',
  'performance.status.below.avg': 'Below average',
  'performance.status.lead': 'Leading',
  'performance.status.make.lead': 'Close to leading',

  'performance.recommendation.btn.edit.cover': 'Change cover photo',
  'performance.recommendation.btn.inc.scr': 'Improve listing',
  'performance.recommendation.btn.ranked_spotlight': 'Spotlight{price}',
  'performance.recommendation.btn.boost': 'Boost{price}',
  'performance.recommendation.btn.repost': 'Repost{price}',
  'performance.recommendation.btn.paid_repost': 'Paid repost{price}',
  'performance.recommendation.edit.cover': 'A new cover photo can bring you more views.',
  'performance.recommendation.inc.scr': 'A more complete listing is shown to more people.',
  'performance.recommendation.ranked_sporlight': 'A spotlight puts your listing above the search results.',
  'performance.recommendation.boost': 'A boost moves your listing up the search results.',
  'performance.recommendation.repost': 'A repost puts your listing back among the newest.',
  'performance.recommendation.paid_repost': 'A paid repost puts your listing back among the newest.'
} as const
