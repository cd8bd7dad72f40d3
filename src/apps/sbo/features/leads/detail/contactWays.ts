import { formatPhoneNumber } from '@core/phone-numbers/formatPhoneNumber'
import { DeeplinkWhatsapp } from '@platform/links/chatApps'
import { callNumber, openExternally, sendEmail } from '@platform/links/outsideLinks'
import { WhatsApp } from '../../../base/device/WhatsApp'
import { translate } from '../../../base/texts/translate'
import type { Lead } from '../../../stores/leads/Lead'
import { openOrShowContact } from '../openOrShowContact'

/** Returns functions to contact the enquirer. A function is undefined if the necessary contact detail is missing. */
export function contactWays({ enquirer, listingDetail }: Lead) {
  const { mobile, email, whatsappUsername } = enquirer ?? {}
  const listing = listingDetail?.formattedTitle
  const message = listing ? translate('lead_chat_about_listing', { listing }) : translate('lead_chat_about_profile')

  const chatName = mobile ? formatPhoneNumber(mobile, 'MY') : whatsappUsername
  const chat = (): Promise<unknown> =>
    mobile
      ? openExternally(WhatsApp.createChatLink(formatPhoneNumber(mobile, 'MY'), message))
      : DeeplinkWhatsapp.link({ whatsappUsername: whatsappUsername!, message: encodeURIComponent(message) })
  return {
    call: mobile ? () => openOrShowContact(callNumber(mobile), formatPhoneNumber(mobile, 'MY')) : undefined,
    whatsapp: chatName ? () => openOrShowContact(chat(), chatName) : undefined,
    email: email ? () => openOrShowContact(sendEmail(email), email) : undefined
  }
}
