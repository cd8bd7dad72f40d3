import { formatPhoneNumber } from '@core/phone-numbers/formatPhoneNumber'
import type { Enquirer } from './Lead'

/** Returns the enquirer's name, or the first contact detail available. */
export function getLeadTitle(enquirer?: Enquirer | null): string | undefined {
  const { name, email, mobile, whatsappUsername } = enquirer ?? {}
  return name || email || (mobile && formatPhoneNumber(mobile, 'MY')) || whatsappUsername || undefined
}
