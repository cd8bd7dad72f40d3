export const texts = {
  lead_management_enhanced_property_search_enquirer:
    'Find an enquirer by name, phone number or email. Type at least 3 characters.',
  lead_management_enhanced_property_search_listing: 'Find a listing by title or ID. Type at least 3 characters.',
  lead_management_sbo_id: 'ID: ',
  lead_management_search_listing_status_active: 'Active',
  lead_management_search_listing_status_inactive: 'Inactive',
  lead_management_search_no_found_description: 'Check the spelling, or try the other tab.',
  lead_management_search_no_found_title: 'Nothing found',
  lead_management_search_plecholder_enquirer: 'Name, phone number or email',
  lead_management_search_plecholder_listing: 'Listing title or ID',
  lead_management_search_write_more: 'Not in the list? Keep typing.'
} as const
