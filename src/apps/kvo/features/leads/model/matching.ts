import type { LeadRecord } from '@service/lead-management/LeadRecord'
import {
  FilterCategory,
  type LeadFilterState,
  LeadIntentFilter,
  LeadRoleFilter,
  LeadStatusFilter,
  LeadTypeFilter
} from '../../../base/constants/leads'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { valuesOf } from './filterHelpers'
import { LeadInsightsRole, LeadIntent, LeadType } from './leadEnums'

/** Returns whether a lead matches at least one category of the filters. That is enough to announce a new lead. */
export function checkIfLeadMatchesFilter(lead: LeadRecord, filters: Partial<LeadFilterState>): boolean {
  const { leadInsights, listingDetails, isRead, reasonForContact, leadType } = lead
  const role = valuesOf(filters, FilterCategory.Role)
  const status = valuesOf(filters, FilterCategory.Status)
  const type = valuesOf(filters, FilterCategory.LeadType)
  const intent = valuesOf(filters, FilterCategory.LeadIntent)
  const quality = valuesOf(filters, FilterCategory.LeadQuality)
  const via = valuesOf(filters, FilterCategory.InterestedVia)
  const isFromAgent = leadInsights?.role === LeadInsightsRole.Agent
  const isProfileLead = leadType === LeadType.AgentProfile
  const isActive = listingDetails?.statusCode === ListingStatusCodes.Active
  return (
    role.includes(isFromAgent ? LeadRoleFilter.Agent : LeadRoleFilter.Other) ||
    status.includes(isRead ? 'READ' : LeadStatusFilter.Unread) ||
    (type.includes(LeadTypeFilter.Active) && isActive) ||
    (type.includes(LeadTypeFilter.Inactive) && Boolean(listingDetails?.statusCode) && !isActive) ||
    (isProfileLead &&
      intent.includes(reasonForContact === LeadIntent.Sell ? LeadIntentFilter.Seller : LeadIntentFilter.Other)) ||
    quality.includes(leadInsights?.leadQuality ?? lead.quality ?? '') ||
    via.includes(lead.lastInterestShownVia ?? '')
  )
}

const containsText = (searched: string, ...texts: (string | number | undefined)[]) => {
  const query = searched.trim().toLowerCase()
  return query !== '' && texts.some(text => text !== undefined && String(text).toLowerCase().includes(query))
}

/** Returns whether the lead matches a search for an enquirer by name, e-mail address or phone number. */
export const checkIfLeadMatchesEnquirerSearch = (lead: LeadRecord, searchText: string): boolean =>
  containsText(searchText, lead.consumerName, lead.consumerEmail, lead.consumerMobile, lead.whatsappUsername)

export const checkIfLeadMatchesListingSearch = (lead: LeadRecord, searchText: string): boolean =>
  containsText(searchText, lead.listingDetails?.localizedTitle, lead.listingId)
