import type { Lead } from '../data/types'

/** Returns how the enquirer got in touch, in the terms of Sembrio and the insights. */
export function sourceOf({ channel, phone }: Lead): string {
  // WhatsApp users without a phone number have a user name.
  if (channel === 'WHATSAPP' && !phone) return 'WHATSAPP2'
  return channel === 'SMS' ? 'PHONE_REVEAL' : channel
}
