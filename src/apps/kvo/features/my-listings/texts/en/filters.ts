export const filters = {
  'filter.bar.title': 'Filters',
  'filter.bar.btn.reset': 'Reset',
  'listings.search': 'Search your listings',
  'listings.search_placeholder': 'Listing ID, project or title',
  'listings.sale_and_rent': 'Sale and rent',
  'sort.title': 'Sort by',
  'sort.recent': 'Most recent',
  'sort.recent_description': 'Newest first',
  'sort.oldest': 'Least recent',
  'sort.oldest_description': 'Oldest first, the next to expire',
  'sort.price': 'Price',
  'sort.floor_area': 'Floor area',
  'sort.quality': 'Quality score',
  'sort.name': 'Name',
  'sort.high_to_low': 'High to low',
  'sort.a_to_z': 'A to Z'
} as const
