import type { LeadRecord } from '@service/lead-management/LeadRecord'
import type { Locale } from '../../../base/constants/build'
import { LdmFeatureKey } from '../../../base/constants/entitlements'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { LeadInsightsRole, LeadIntent, LeadQuality, LeadType } from '../model/leadEnums'
import { formatTimeOrDate } from '../model/times'

const intents: Record<string, TextId> = {
  BUY: 'lead.reasonForContact.buy',
  RENT: 'common.rent',
  SELL: 'lead.reasonForContact.sell',
  LEASE: 'lead.reasonForContact.let',
  LET: 'lead.reasonForContact.let',
  OTHER: 'lead.reasonForContact.other'
}
const offers: Record<string, TextId> = { RENT: 'common.rent', SALE: 'lead.reasonForContact.buy' }

/** Returns the enquirer's intent, such as buying or renting. */
export function leadIntent(formatMessage: FormatMessage, lead: LeadRecord): string {
  const { leadType, listingDetails, reasonForContact } = lead
  const id =
    leadType === LeadType.AgentListing ? offers[listingDetails?.typeCode ?? ''] : intents[reasonForContact ?? '']
  return id ? formatMessage({ id }) : ''
}

/** Returns the title of the listing in question, or the address of the home that the enquirer wants to sell. */
export function leadSubject({ leadType, listingDetails, reasonForContact, ...lead }: LeadRecord): string | undefined {
  if (leadType !== LeadType.AgentProfile) return listingDetails?.localizedTitle
  const address = reasonForContact === LeadIntent.Sell ? lead.consumerSharedPreferences?.address : undefined
  return address === undefined ? undefined : String(address)
}

/** Text for leads without a listing or an address. */
export const subjectFallback = ({ leadType }: LeadRecord) => (leadType === LeadType.AgentProfile ? 'Profile' : '-')

export const joinParts = (...parts: string[]) => parts.filter(Boolean).join(' · ')

const shownQualities: string[] = [LeadQuality.Hot, LeadQuality.Warm, LeadQuality.New, LeadQuality.Old]

/** Returns the tags of a lead card. Some of them require a feature of the agent's subscription package. */
export function leadTags({ leadInsights, reasonForContact }: LeadRecord, enabledFeatures: readonly string[]): string[] {
  const { leadQuality = '', role } = leadInsights ?? {}
  const tags = []
  if (shownQualities.includes(leadQuality) && enabledFeatures.includes(LdmFeatureKey.LeadQuality)) {
    tags.push(leadQuality)
  }
  if (role === LeadInsightsRole.Agent && enabledFeatures.includes(LdmFeatureKey.LeadEnquirerType)) tags.push('Agent')
  if (reasonForContact === LeadIntent.Sell) tags.push('Seller')
  return tags
}

export function leadEnquirer({ leadInsights }: LeadRecord): string | undefined {
  if (!leadInsights?.role) return undefined
  return leadInsights.role === LeadInsightsRole.Agent ? 'Agent' : 'Not Agent'
}

export const leadBody = (formatMessage: FormatMessage, lead: LeadRecord): string =>
  joinParts(leadIntent(formatMessage, lead), leadSubject(lead) ?? subjectFallback(lead))

export const formatTime = (time: string, locale: Locale): string => formatTimeOrDate(time, 'DD MMM', locale)

export const getDateTime = ({ updatedOn }: LeadRecord, locale: Locale): string => formatTime(updatedOn, locale)
