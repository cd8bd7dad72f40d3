import { formatPhoneNumber } from '@core/phone-numbers/formatPhoneNumber'
import { DeeplinkWhatsapp } from '@platform/links/chatApps'
import { callNumber, sendEmail } from '@platform/links/outsideLinks'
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
 * Returns a function for each contact channel, such as phone or WhatsApp. The function opens the channel's app, and
 * resolves to whether that has worked. Channels without contact details are undefined.
 */
export function useContactHandlers(lead: ContactableLead): { [C in ContactChannel]?: () => Promise<boolean> } {
  const { auth, configs, features } = useStore()
  const { formatMessage, locale } = useLocalize()
  const dialog = useAlertDialog()
  const marketplaces = useLeadsMarketplace(lead.isCrossListingActive, lead.marketplace)
  const { consumerMobile: phone, consumerEmail: email, whatsappUsername } = lead

  const number = phone && formatPhoneNumber(phone, COUNTRY)

  /** Shows the phone number or e-mail address if no app opens, so that the agent can use it elsewhere. */
  const openOrShowContact = async (opening: Promise<boolean>, contact?: string) => {
    const hasOpened = await opening
    if (!hasOpened) {
      dialog.show({
        title: formatMessage({ id: 'leads.contact_unavailable' }),
        description: contact,
        buttons: [{ text: formatMessage({ id: 'common.ok' }) }]
      })
    }
    return hasOpened
  }
  const openWhatsApp = () => {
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
    Call: phone ? () => openOrShowContact(callNumber(phone), number) : undefined,
    WhatsApp:
      phone || whatsappUsername ? () => openOrShowContact(openWhatsApp(), number || whatsappUsername) : undefined,
    Email: email ? () => openOrShowContact(sendEmail(email), email) : undefined
  }
}
