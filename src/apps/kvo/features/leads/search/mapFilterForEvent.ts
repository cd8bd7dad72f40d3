import {
  FilterCategory,
  LeadIntentFilter,
  LeadQualityFilter,
  LeadRoleFilter,
  LeadTypeFilter
} from '../../../base/constants/leads'
import type { LeadsService } from '../stores/LeadsService'

const roles: Record<string, string> = { AGENT: 'Agent', CONSUMER: 'Not Agent' }

export const formatRoles = (values: readonly string[]): string => values.map(value => roles[value] ?? '').join(', ')

type SearchedLeads = Pick<LeadsService, 'filters' | 'searchText' | 'searchOptions' | 'paginationInfo'>

/** Returns the analytics data of a search. */
export function mapFilterForEvent(leads: SearchedLeads, withoutQuality = false) {
  const { filters, searchText, searchOptions, paginationInfo } = leads
  const qualities = filters[FilterCategory.LeadQuality]
  const types = filters[FilterCategory.LeadType]
  const intents = filters[FilterCategory.LeadIntent]
  const role = filters[FilterCategory.Role]
  const statuses = filters[FilterCategory.Status]
  const isSeller = intents.includes(LeadIntentFilter.Seller)
  const status = statuses.length === 0 || statuses.some(value => value.includes('READ')) ? 'All' : 'Unread'
  const knownQualities: string[] = [LeadQualityFilter.Hot, LeadQualityFilter.Warm]
  const namesOf = (pairs: [boolean, string][]) => pairs.flatMap(([isIncluded, name]) => (isIncluded ? [name] : []))
  return {
    eventData: {
      free_text_search: searchText,
      lead_quality: withoutQuality ? '' : qualities.map(value => (knownQualities.includes(value) ? value : 'OTHERS')),
      via: filters[FilterCategory.InterestedVia],
      lead_type: namesOf([
        [types.includes(LeadTypeFilter.Active), LeadTypeFilter.Active.toLowerCase()],
        [types.includes(LeadTypeFilter.Inactive), LeadTypeFilter.Inactive.toLowerCase()],
        [isSeller, 'seller_profile'],
        [intents.includes(LeadIntentFilter.Other), 'other_profile']
      ]),
      search_category: searchOptions.selectedListing ? 'Listing' : searchOptions.selectedEnquirer ? 'Enquirer' : null,
      is_seller_lead: isSeller ? 'Yes' : 'No',
      status,
      enquirer_type: formatRoles(role),
      result: paginationInfo.totalRecords,
      quickFilter: namesOf([
        [qualities.includes(LeadQualityFilter.Hot), 'Hot'],
        [role.includes(LeadRoleFilter.Agent), 'Agent'],
        [isSeller, 'Seller'],
        [status === 'Unread', 'Unread']
      ])
    }
  }
}
