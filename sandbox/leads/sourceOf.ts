import type { Lead } from '../data/types'

/** How the enquirer got in touch, in the words of Sembrio and of the insights. */
export function sourceOf({ channel, phone }: Lead): string {
  // Those without a number write from a name.
  if (channel === 'WHATSAPP' && !phone) return 'WHATSAPP2'
  return channel === 'SMS' ? 'PHONE_REVEAL' : channel
}
