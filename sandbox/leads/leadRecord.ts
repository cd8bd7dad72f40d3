import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { randomFrom } from '../data/random'
import type { Lead } from '../data/types'
import type { World } from '../data/World'
import { labelsOf } from './labels'
import { sharedPreferences } from './sharedPreferences'

/** Returns a key for the enquirer, which is the same for all enquiries by one person. */
export const enquirerKey = ({ phone, email, whatsappName, name }: Lead): string =>
  phone ?? email ?? whatsappName ?? name ?? ''

const digest = (text: string) => {
  const random = randomFrom(text)
  return Array.from({ length: 8 }, () => random.between(0, 15).toString(16)).join('')
}

export const umstidOf = (lead: Lead) => `u-${digest(enquirerKey(lead))}`
export const mobileHashOf = ({ phone }: Lead) => (phone ? digest(`mobile ${phone}`) : undefined)

/** Converts a lead to the service's format, in the agent's language. */
export function leadRecord(world: World, lead: Lead, locale: string): LeadRecord {
  const isThai = locale === 'th'
  const agent = world.agents.get(lead.agentId)!
  const listing = world.listings.get(lead.listingId)
  const project = listing && world.projects.get(listing.projectId)
  const district = listing && world.placesAbove(listing.placeId)[0]
  const role = lead.isFromAgent ? 'AGENT' : 'CONSUMER'
  const key = enquirerKey(lead)
  const history = world
    .leadsOf(lead.agentId)
    .filter(other => enquirerKey(other) === key && other.updated <= lead.updated)
    .map(({ updated, channel }) => ({ contactDate: updated, contactSource: channel }))
  return {
    leadId: lead.id,
    consumerName: lead.name,
    consumerEmail: lead.email,
    consumerMobile: lead.phone,
    whatsappUsername: lead.whatsappName,
    consumerUmstid: umstidOf(lead),
    consumerMobileHash: mobileHashOf(lead),
    enquirerType: role,
    createdOn: lead.created,
    updatedOn: lead.updated,
    isRead: lead.isRead,
    isContacted: lead.isContacted,
    leadType: lead.type,
    ...(listing && {
      listingId: listing.id,
      listingDetails: {
        localizedTitle: (isThai && listing.title.th) || listing.title.en,
        typeCode: listing.type,
        statusCode: listing.status
      }
    }),
    reasonForContact: lead.intent,
    isCoBrokeLead: lead.isCoBroke ?? false,
    isCrossListingActive: listing?.otherBrand?.status === 'ACT',
    marketplace: lead.brand,
    labels: labelsOf(world, agent).filter(({ labelId }) => lead.labels.includes(labelId)),
    quality: lead.quality,
    lastInterestShown: lead.updated,
    lastInterestShownVia: lead.channel,
    leadInsights: {
      leadQuality: lead.quality,
      role,
      interestHistory: history,
      ...(listing && {
        prefPropType1: (isThai && project?.typeName.th) || project?.typeName.en,
        prefDistrictName1: (isThai && district?.name.th) || district?.name.en,
        prefConfig1: `${listing.bedrooms} - ${listing.bathrooms}`
      }),
      recentAgentContacts: randomFrom(key).between(0, 14)
    },
    consumerSharedPreferences: sharedPreferences(world, lead, isThai)
  }
}
