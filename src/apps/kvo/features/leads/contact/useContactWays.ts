import { formatPhoneNumber } from '@core/phone-numbers/formatPhoneNumber'
import { DeeplinkWhatsapp } from '@platform/chatApps'
import { callNumber, sendEmail } from '@platform/outsideLinks'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { COUNTRY } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { useLeadsMarketplace } from '../model/useLeadsMarketplace'
import { getWhatsAppTemplateMessage, type MessagedLead } from '../model/whatsappMessage'

export type ContactChannel = 'Call' | 'WhatsApp' | 'Email'

export type ContactableLead = MessagedLead &
  Pick<
    LeadRecord,
    | 'leadId'
    | 'consumerName'
    | 'consumerEmail'
    | 'consumerMobile'
    | 'whatsappUsername'
    | 'isCrossListingActive'
    | 'marketplace'
  >

/**
 * How the agent can answer this enquirer; each tells whether anything has opened. A way is missing when the enquirer has
 * not told what it takes.
 */
export function useContactWays(lead: ContactableLead): { [C in ContactChannel]?: () => Promise<boolean> } {
  const { auth, configs, features } = useStore()
  const { formatMessage, locale } = useLocalize()
  const marketplaces = useLeadsMarketplace(lead.isCrossListingActive, lead.marketplace)
  const { consumerMobile: phone, consumerEmail: email, whatsappUsername } = lead

  const write = () => {
    const message = getWhatsAppTemplateMessage(
      formatMessage,
      auth.data?.user,
      lead,
      configs.getConfigs()?.ENV_SELECT,
      locale,
      marketplaces,
      Boolean(features.data['ldm-listing-shortlink'])
    )
    return DeeplinkWhatsapp.link({ phone: phone && formatPhoneNumber(phone, COUNTRY), whatsappUsername, message })
  }
  return {
    Call: phone ? () => callNumber(phone) : undefined,
    WhatsApp: phone || whatsappUsername ? write : undefined,
    Email: email ? () => sendEmail(email) : undefined
  }
}
