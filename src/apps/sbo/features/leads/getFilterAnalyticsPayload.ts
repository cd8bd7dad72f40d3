import type { FilterState } from '../../stores/leads/filterOptions'
import { checkedValues } from '../../stores/leads/filterParams'
import type { SearchPreferences } from '../../stores/leads/searchPreferences'

/** Returns the filters and the search for analytics events. */
export const getFilterAnalyticsPayload = (
  { leadQuality, leadType, role, source, unread }: FilterState,
  { selectedListing, selectedEnquirer }: SearchPreferences,
  freeText = ''
) => ({
  lead_quality: checkedValues(leadQuality),
  lead_type: checkedValues(leadType).map(value => value.toLowerCase()),
  enquirer_type: checkedValues(role),
  via: checkedValues(source),
  status: unread ? 'Unread' : 'All',
  free_text_search: freeText,
  search_category: selectedListing ? 'Listing' : selectedEnquirer ? 'Enquirer' : null
})
