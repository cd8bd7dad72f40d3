import { DateFormatter } from '../formats/DateFormatter'
import type { EventEnquirer, EventLead, EventLeadFilter } from './EventFields'

const { formatDateForLeadsGA, formattedDDMMM, timeIn12HourFormat } = DateFormatter

/** Returns the event parameters for a search among the agent's leads. */
export const leadFilterPart = (filter: EventLeadFilter): Record<string, unknown> => ({
  search_filters_listing: filter.formattedTitle || filter.selectedListing?.formattedTitle,
  search_filters_enquirer: filter.selectedEnquirer?.name || filter.selectedEnquirer?.email,
  search_filters_lead_quality: filter.leadQuality,
  search_filters_lead_type: filter.leadType,
  search_filters_date: [filter.startDate, filter.endDate].map(formatDateForLeadsGA).filter(Boolean).join('-')
})

const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase()
/** Formats "PHONE_REVEAL" as "Phone Reveal". */
const sourceName = (code: string) => code.split('_').map(capitalized).join(' ')

/** Returns the event parameters for an enquirer. */
export function enquirerPart(enquirer: EventEnquirer, lead: EventLead = {}): Record<string, unknown> {
  const { sources, updatedDate: updated, listingDetail: listing, insights } = lead
  const contacts = insights?.recentAgentContacts
  return {
    enquirer_name: enquirer.name,
    enquirer_phone: enquirer.mobile,
    enquirer_email: enquirer.email,
    enquirer_lead_quality: insights?.qualityType,
    enquirer_listing_id: listing?.id,
    enquirer_connected_via: sources?.map(sourceName).join(', '),
    enquirer_last_interest_shown: updated && `${formattedDDMMM(updated)} at ${timeIn12HourFormat(updated)}`,
    enquirer_property_type: listing?.propertyType?.text,
    enquirer_location: listing?.location?.formattedAddress,
    enquirer_bedroom_bathroom: `${listing?.bedroom?.text || 0} bedrooms | ${listing?.bathroom?.text || 0} bathrooms`,
    enquirer_budget: insights?.preferences?.[0]?.listing?.priceDesc,
    enquirer_recently_contacted: typeof contacts === 'number' ? `${contacts} in 7 days` : undefined,
    enquirer_searching_since: insights?.searchingSince
  }
}
