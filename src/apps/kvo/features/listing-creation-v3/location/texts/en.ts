export const en = {
  'location_search.again': 'Search again',
  'location_search.choice_failed': 'This building couldn’t be loaded. Please choose it again.',
  'location_search.moda.address_not_found': 'Not in the list?',
  'location_search.modal.no_results.cta': 'Enter the address yourself',
  'location_search.modal.no_results.heading': 'No building found',
  'location_search.modal.no_results.sub_heading':
    'Check the spelling and your connection. If we don’t have the building, you can describe it.',
  'location_map.name': 'Map of the listing',
  'location_map.approximate': 'Buyers see only the area',
  'location_mask.house_named.heading': 'Your text still names the house',
  'location_mask.house_named': 'Buyers can read its number and street there. Please remove them.',
  'custom_error.listing.data.property.name.required':
    'Choose the building from the list, or enter the address yourself.'
} as const
