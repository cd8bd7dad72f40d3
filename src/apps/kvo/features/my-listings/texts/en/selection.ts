export const selection = {
  'listings.select_listing(s)': 'Select listings',
  'common.count_selected': '{amount} selected',
  'listings.select_all': 'Select all',
  'listings.unselect_all': 'Clear',
  'listings.deactivate_listings': 'Deactivate listings?',
  'listings.deactivate_confirmation_description_singular':
    '<b>{amount} listing</b> won’t be found in searches any more.',
  'listings.deactivate_confirmation_description_plural':
    '<b>{amount} listings</b> won’t be found in searches any more.',
  'listings.deactivate_many_for_now': 'You can bring them back later.',
  'listings.deactivate_many_for_credits': 'You can bring them back later, for credits.',
  'listings.deactivate_some_for_good': 'Those whose location is no longer valid can’t be brought back.',
  'listings.deactivate_copies_stay': 'Those that are on Sembrio, too, stay online there.',
  'promote_listing.bulk.deactivate.confirmation.desc':
    'Some of them are being promoted. Their campaigns end when you deactivate them.',
  'listings.deactivated_successfully_singular': '{amount} listing is deactivated',
  'listings.deactivated_successfully_plural': '{amount} listings are deactivated'
} as const
