import { formatPhoneNumber } from '@core/phone-numbers/formatPhoneNumber'
import type { Enquirer } from './Lead'

/** What names the enquirer, if anything does. */
export function getLeadTitle(enquirer?: Enquirer | null): string | undefined {
  const { name, email, mobile, whatsappUsername } = enquirer ?? {}
  return name || email || (mobile && formatPhoneNumber(mobile, 'MY')) || whatsappUsername || undefined
}
