export const rank = {
  'rank-visibility-prompt-ranking-text': 'Rank {rank}',
  'rank-visibility-prompt-total-text': 'of {total}',
  'rank-visibility-prompt-ranking-fa-count-text': 'Featured first',
  'rank-visibility-prompt-ranking-fa-text': 'on your slot',
  'discount-visibility-prompt.single': '{discount}% off {productType}',
  'discount-visibility-prompt.multiple': '{count} ad products cost less now',

  'listing-rank-modal.title': 'Improve your rank',
  'listing-rank-modal-rank-banner-updated': 'Updated {rankUpdatedAt}',
  'listing-rank-modal.featured_agent': 'Featured agent',
  'listing-rank-modal.station': 'Station nearby',
  'listing-rank-modal.failed': 'We couldn’t load what would improve this listing’s rank.',
  'listing-rank-modal.nothing': 'There’s nothing more you can do for this listing’s rank right now.',
  'listing-rank-modal.place': 'Shown for',
  'listing-rank-modal.period': 'From',
  'listing-rank-modal.until': 'Until',
  'listing-rank-modal.cost': 'Cost',
  'listing-rank-modal.balance': 'You have',
  'listing-rank-modal.suggestion': 'What it does',
  'listing-rank-modal.expected_rank': 'Your listing could rank {rank} of {total}.',
  'listing-rank-modal.repost_suggestion': 'Your listing goes back to the top of its kind.',
  'listing-rank-modal.zephra_suggestion': 'Your listing appears above those without Zephra for a week.',
  'listing-rank-modal.slot_suggestion': 'You and this listing are shown above all others for 30 days.',
  'listing-rank-modal.activate_zephra': 'Activate Zephra',
  'listing-rank-modal.zephra_activated': 'Zephra is active for your listing.',
  'listing-rank-modal.book': 'Book for 30 days',
  'listing-rank-modal.not_first':
    'Your slot is booked, but this listing may not come first there yet. You can choose which one does.',
  'listing-rank-modal.booked_not_read': 'Your slot is booked, but its details couldn’t be updated yet.',
  'listing-rank-modal.opens_on': 'This slot can be booked from {date}.',
  'listing-rank-modal.not_enough_credits': 'Not enough credits',
  'listing-rank-modal.not_enough_credits_description':
    'You don’t have enough credits to improve this listing’s rank. Top up, then try again.',
  'listing-rank-modal-mrt-details-title': 'Be featured near a station',
  'listing-rank-modal-mrt-details-title-subtext': 'People who search around it see you first.',

  'featured_agent.booking.confirm_booking_alert_title': 'Book this slot?',
  'featured_agent.booking.confirm_booking_rank_alert_description_singular':
    'The {faTypeLabel} slot starts on <b>{date}</b>.\nIt costs <b>{amount} prime credit</b>.',
  'featured_agent.booking.confirm_booking_rank_alert_description_plural':
    'The {faTypeLabel} slot starts on <b>{date}</b>.\nIt costs <b>{amount} prime credits</b>.',
  insufficient_prime_credits: 'You don’t have enough prime credits for this slot.',
  'common.alert': 'That didn’t work',
  'listing.product.auto.failure': 'Nothing was changed. Please try again.'
} as const
