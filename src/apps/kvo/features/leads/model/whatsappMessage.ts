import { toMarketTime } from '@core/dates/marketClock'
import { readDate } from '@core/dates/readDate'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { listingShareUrl, webHostUrl } from '../../../base/addresses/pageUrls'
import { Marketplaces } from '../../../base/constants/brands'
import type { Locale } from '../../../base/constants/build'
import { ENV, type Environment, SBOBaseUrl } from '../../../base/constants/environments'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { parseMultilanguageString } from '../../../base/formats/parseMultilanguageString'
import type { TextId } from '../../../base/texts/Texts'
import type { User } from '../../../stores/auth/types'
import { LeadType } from './leadEnums'
import { formatShortTime } from './times'

type Agent = Pick<User, 'fullName' | 'agentId' | 'userId'> | undefined

export type MessagedLead = Pick<
  LeadRecord,
  'listingId' | 'leadType' | 'updatedOn' | 'reasonForContact' | 'isCoBrokeLead' | 'listingDetails' | 'marketplace'
>

/** Returns the URL of the listing's page on Kelvaro. */
const kelvaroListing = (id: number, locale: Locale, isShort: boolean) =>
  isShort ? `${webHostUrl(locale)}/l/${id}` : `${listingShareUrl(locale)}/${id}`

const sembrioListing = (id: number, environment: Environment, isShort: boolean) =>
  `${SBOBaseUrl[environment]}/${isShort ? 'l' : 'listing'}/${id}`

const offers: Partial<Record<string, TextId>> = { SALE: 'lead.whatsapp.for_sale', RENT: 'lead.whatsapp.for_rent' }

const intents: Partial<Record<string, TextId>> = {
  BUY: 'lead.whatsapp.intent.buy',
  RENT: 'lead.whatsapp.intent.rent',
  SELL: 'lead.whatsapp.intent.sell',
  LET: 'lead.whatsapp.intent.let',
  LEASE: 'lead.whatsapp.intent.let'
}

/** Returns the agent's first message to an enquirer, URL-encoded. */
export function getWhatsAppTemplateMessage(
  formatMessage: FormatMessage,
  agent: Agent,
  lead: MessagedLead | null | undefined,
  environment: Environment = ENV,
  locale: Locale = 'en',
  marketplaces: readonly string[] = [],
  isShortLink = false
): string {
  if (!lead || !agent) return ''
  const { updatedOn, listingId, listingDetails, reasonForContact } = lead
  const agentFullName = parseMultilanguageString(agent.fullName, locale)
  // Use the market's time zone, wherever the agent's phone is.
  const moment = readDate(updatedOn)
  const enquiredAt = moment && toMarketTime(moment)
  const dateValues = {
    contactDate: formatISODateForCurrentLocale(enquiredAt, 'DD MMM YYYY', locale),
    contactTime: formatShortTime(enquiredAt, locale)
  }
  const encodeMessage = (id: TextId, values = {}) =>
    encodeURIComponent(formatMessage({ id }, { ...dateValues, ...values }))

  const isFromSembrio =
    marketplaces.includes(Marketplaces.Sbo) &&
    (!marketplaces.includes(Marketplaces.Kvo) || lead.marketplace?.toLowerCase() === Marketplaces.Sbo)
  const listing = {
    listingUrl: !listingId
      ? ''
      : isFromSembrio
        ? sembrioListing(listingId, environment, isShortLink)
        : kelvaroListing(listingId, locale, isShortLink),
    listingTitle: listingDetails?.localizedTitle ?? ''
  }
  // A listing that is gone has no title or page.
  const hasListing = Boolean(listing.listingUrl && listing.listingTitle)
  if (lead.isCoBrokeLead && hasListing)
    return encodeMessage('lead.whatsapp.cobroke_lead_message_template', { agentFullName, ...listing })
  if (lead.leadType === LeadType.AgentListing && hasListing) {
    const offer = offers[listingDetails?.typeCode ?? '']
    return encodeMessage(`lead.whatsapp.listing_message_template${agentFullName ? '' : '_empty'}`, {
      agentFullName,
      ...listing,
      listingType: offer ? formatMessage({ id: offer }) : ''
    })
  }
  const intent = intents[reasonForContact ?? '']
  if (lead.leadType === LeadType.AgentProfile && intent) {
    return encodeMessage(`lead.whatsapp.profile_message_template${agentFullName ? '' : '_empty'}`, {
      agentFullName,
      intent: formatMessage({ id: intent }),
      profileUrl: `${webHostUrl(locale)}/agent/${agent.userId ?? agent.agentId ?? ''}`
    })
  }
  return encodeMessage('lead.whatsapp.default_message_template')
}

/** Returns a message to another agent about their listing, URL-encoded. */
export function getCoBrokeWhatsappTemple(
  formatMessage: FormatMessage,
  listingUrl: string,
  receivingAgentFullName: string,
  listingName: string,
  agent: Agent,
  locale: Locale = 'en'
): string {
  if (!agent) return ''
  const id = `lead.whatsapp.cobroke_message_template${agent.fullName ? '' : '_empty'}` as const
  const names = {
    sendingAgentFullName: parseMultilanguageString(agent.fullName, locale),
    receivingAgentFullName,
    listingName,
    listingUrl
  }
  return encodeURIComponent(formatMessage({ id }, names))
}
