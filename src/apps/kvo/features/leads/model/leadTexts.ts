import type { LeadRecord } from '@service/lead-management/LeadRecord'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { LeadInsightsRole } from './leadEnums'

export const NOT_AVAILABLE = 'Not Available'

const sources: Record<string, TextId> = {
  WHATSAPP: 'leads.whatsapp',
  WHATSAPP2: 'leads.kvo_whatsapp',
  EMAIL: 'leads.email',
  SMS: 'leads.sms',
  CALL: 'leads.call',
  PHONE_REVEAL: 'leads.view_phone',
  LINE: 'leads.line'
}

/** Returns the name of the channel by which an enquirer got in touch. */
export function leadSourceConversion({
  formatMessage,
  value
}: {
  formatMessage: FormatMessage
  value?: string
}): string {
  const id = sources[value ?? '']
  return id ? formatMessage({ id }) : NOT_AVAILABLE
}

const interests: Record<string, TextId> = {
  BUY: 'lead.enquirer.interest.buying',
  RENT: 'lead.enquirer.interest.renting',
  SELL: 'lead.enquirer.interest.selling',
  LEASE: 'lead.enquirer.interest.letting',
  LET: 'lead.enquirer.interest.letting',
  OTHER: 'lead.enquirer.interest.other'
}

export function interestedIn(intent: string | undefined, formatMessage: FormatMessage): string {
  const id = interests[intent ?? '']
  return id ? formatMessage({ id }) : ''
}

export const isEnquirerAnAgent = ({ leadInsights }: Pick<LeadRecord, 'leadInsights'>): boolean =>
  leadInsights?.role === LeadInsightsRole.Agent
