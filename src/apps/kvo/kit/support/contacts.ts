import { COUNTRY } from '../../base/constants/build'
import { CONTACTNUMBER, CONTACTNUMBER_GENERAL_ENQUIRIES, CustomerCareEmail } from '../../base/constants/customerCare'

/** Returns the email address of customer care in this market. */
export const getCustomerCareEmail = (): string => CustomerCareEmail[COUNTRY]

export const getContactNumber = (isGeneralEnquiry = false): string | undefined =>
  (isGeneralEnquiry ? CONTACTNUMBER_GENERAL_ENQUIRIES : CONTACTNUMBER)[COUNTRY]
