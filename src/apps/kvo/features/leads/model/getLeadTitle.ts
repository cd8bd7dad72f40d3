import { formatPhoneNumber } from '@core/phone-numbers/formatPhoneNumber'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { COUNTRY } from '../../../base/constants/build'

type Enquirer = Pick<LeadRecord, 'consumerName' | 'consumerEmail' | 'consumerMobile' | 'whatsappUsername'>

/** Returns the enquirer's name or, without one, the first contact detail that is known. */
export const getLeadTitle = (enquirer: Enquirer): string | undefined =>
  enquirer.consumerName ||
  enquirer.consumerEmail ||
  (enquirer.consumerMobile && formatPhoneNumber(enquirer.consumerMobile, COUNTRY)) ||
  enquirer.whatsappUsername ||
  undefined
