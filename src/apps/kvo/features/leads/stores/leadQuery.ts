import {
  FilterCategory,
  LeadIntentFilter,
  LeadRoleFilter,
  LeadTypeFilter,
  PlatformFilter
} from '../../../base/constants/leads'

/** Converts the filters to query parameters. */
export function leadQuery(chosenIn: (category: FilterCategory) => string | undefined) {
  const chosen = (category: FilterCategory) => chosenIn(category)?.split(',') ?? []
  const roles = chosen(FilterCategory.Role)
  const intents = chosen(FilterCategory.LeadIntent)
  const type = chosenIn(FilterCategory.LeadType)
  // Only enquirers who write through the agent's profile state an intent.
  const asksForIntent = intents.includes(LeadIntentFilter.Other) || intents.includes(LeadIntentFilter.Seller)
  const isEveryRole = roles.includes(LeadRoleFilter.Agent) && roles.includes(LeadRoleFilter.Other)
  return {
    quality: chosenIn(FilterCategory.LeadQuality),
    source: chosenIn(FilterCategory.InterestedVia),
    type: asksForIntent && !type?.includes(LeadTypeFilter.Profile) ? joined(type, LeadTypeFilter.Profile) : type,
    role: isEveryRole ? undefined : chosenIn(FilterCategory.Role),
    leadIntent: chosenIn(FilterCategory.LeadIntent),
    status: chosenIn(FilterCategory.Status),
    labels: chosenIn(FilterCategory.Labels),
    isCoBrokeLead: chosenIn(FilterCategory.Platform) === PlatformFilter.CobrokeMarketwatch ? true : undefined
  }
}

const joined = (...values: (string | undefined)[]) => values.filter(Boolean).join(',')
