export const selection = {
  'listings.select_listing(s)': 'Select listings',
  'common.count_selected': '{amount} selected',
  'listings.select_all': 'Select all',
  'listings.unselect_all': 'Clear',
  'listings.deactivate_listings': 'Deactivate listings?',
  'listings.deactivate_confirmation_description_singular': '<b>{amount} listing</b> will no longer appear in searches.',
  'listings.deactivate_confirmation_description_plural': '<b>{amount} listings</b> will no longer appear in searches.',
  'listings.deactivate_many_for_now': 'You can bring them back later.',
  'listings.deactivate_many_for_credits': 'You can bring them back later, for credits.',
  'listings.deactivate_some_for_good': 'You can’t bring back those whose location is no longer valid.',
  'listings.deactivate_copies_stay': 'Those also on Sembrio stay online there.',
  'promote_listing.bulk.deactivate.confirmation.desc':
    'Some of them are being promoted. Their campaigns end when you deactivate them.',
  'listings.deactivated_successfully_singular': '{amount} listing has been deactivated',
  'listings.deactivated_successfully_plural': '{amount} listings have been deactivated'
} as const
