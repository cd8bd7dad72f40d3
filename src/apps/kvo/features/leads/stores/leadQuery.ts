import {
  FilterCategory,
  LeadIntentFilter,
  LeadRoleFilter,
  LeadTypeFilter,
  PlatformFilter
} from '../../../base/constants/leads'

/** Converts the filters to query parameters. */
export function leadQuery(getFilterValue: (category: FilterCategory) => string | undefined) {
  const getFilterValues = (category: FilterCategory) => getFilterValue(category)?.split(',') ?? []
  const roles = getFilterValues(FilterCategory.Role)
  const intents = getFilterValues(FilterCategory.LeadIntent)
  const type = getFilterValue(FilterCategory.LeadType)
  // Only leads from the agent's profile page have an intent, so filtering by intent has to include that lead type.
  const hasIntentFilter = intents.includes(LeadIntentFilter.Other) || intents.includes(LeadIntentFilter.Seller)
  const isEveryRole = roles.includes(LeadRoleFilter.Agent) && roles.includes(LeadRoleFilter.Other)
  return {
    quality: getFilterValue(FilterCategory.LeadQuality),
    source: getFilterValue(FilterCategory.InterestedVia),
    type: hasIntentFilter && !type?.includes(LeadTypeFilter.Profile) ? joinValues(type, LeadTypeFilter.Profile) : type,
    role: isEveryRole ? undefined : getFilterValue(FilterCategory.Role),
    leadIntent: getFilterValue(FilterCategory.LeadIntent),
    status: getFilterValue(FilterCategory.Status),
    labels: getFilterValue(FilterCategory.Labels),
    isCoBrokeLead: getFilterValue(FilterCategory.Platform) === PlatformFilter.CobrokeMarketwatch ? true : undefined
  }
}

const joinValues = (...values: (string | undefined)[]) => values.filter(Boolean).join(',')
