export const search = {
  'lead.search.title': 'Search leads',
  'lead.search.tab.listing': 'Listing',
  'lead.search.tab.enquirer': 'Enquirer',
  'lead.search.no_listing': 'Looking for a person? Choose “Enquirer”.',
  'lead.search.listing_status.active': 'Active',
  'lead.search.listing_status.inactive': 'Inactive',
  'lead.search.enhanced_property_search.title': 'Find leads faster',
  'lead.search.enhanced_property_search.desc':
    'Search by the address, title or ID of a listing, or by the name, number or email of an enquirer.'
} as const
