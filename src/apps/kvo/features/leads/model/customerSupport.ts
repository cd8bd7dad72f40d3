import { Countries, type Country } from '../../../base/constants/build'
import { CONTACTNUMBER, CustomerCareEmail } from '../../../base/constants/customerCare'

const contactsOf = (country: Country) => ({ email: CustomerCareEmail[country], phone: CONTACTNUMBER[country] })

export const CUSTOMER_SUPPORT_CONTACTS = {
  [Countries.Sg]: contactsOf(Countries.Sg),
  [Countries.My]: contactsOf(Countries.My),
  [Countries.Th]: contactsOf(Countries.Th)
}
