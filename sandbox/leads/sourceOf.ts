import type { Lead } from '../data/types'

/** Returns how the enquirer got in touch, as the code that Sembrio and the insights services use. */
export function sourceOf({ channel, phone }: Lead): string {
  // WhatsApp users can have a username instead of a phone number.
  if (channel === 'WHATSAPP' && !phone) return 'WHATSAPP2'
  return channel === 'SMS' ? 'PHONE_REVEAL' : channel
}
