export const form = {
  floor_per_size: '{currency} {value} per {unit}',
  'edit_listings.view_more': 'View more',
  'edit_listings.view_less': 'View less',
  'edit_listings.clear_date': 'Remove the date',
  'edit_listings.baht': 'THB',
  'edit_listings.unit.sqft': 'sqft',
  'edit_listings.unit.sqm': 'sqm',
  'edit_listings.unit.m': 'm',
  'edit_listings.unit.ft': 'ft',
  'lcv3.version_toggle_popover.message': 'You can write your next listings in our new editor.',
  'lcv3.version_toggle_popover.cta': 'Got it',
  'lcv3.version_toggle.done': 'Your next listings open in the new editor. You can finish this one here.'
} as const
