import { formatPhoneNumber } from '@core/phone-numbers/formatPhoneNumber'
import { DeeplinkWhatsapp } from '@platform/chatApps'
import { callNumber, sendEmail } from '@platform/outsideLinks'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { COUNTRY } from '../../../base/constants/build'
import { useAlertDialog } from '../../../base/contexts/useAlertDialog'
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
  const dialog = useAlertDialog()
  const marketplaces = useLeadsMarketplace(lead.isCrossListingActive, lead.marketplace)
  const { consumerMobile: phone, consumerEmail: email, whatsappUsername } = lead

  const number = phone && formatPhoneNumber(phone, COUNTRY)

  /** Where nothing opens, the agent reads how to reach the enquirer by other means. */
  const reachedOrTold = async (opening: Promise<boolean>, contact?: string) => {
    const isReached = await opening
    if (!isReached) {
      dialog.show({
        title: formatMessage({ id: 'leads.contact_unavailable' }),
        description: contact,
        buttons: [{ text: formatMessage({ id: 'common.ok' }) }]
      })
    }
    return isReached
  }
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
    return DeeplinkWhatsapp.link({ phone: number, whatsappUsername, message })
  }
  return {
    Call: phone ? () => reachedOrTold(callNumber(phone), number) : undefined,
    WhatsApp: phone || whatsappUsername ? () => reachedOrTold(write(), number || whatsappUsername) : undefined,
    Email: email ? () => reachedOrTold(sendEmail(email), email) : undefined
  }
}
