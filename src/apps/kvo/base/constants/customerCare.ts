import { settings } from '@platform/build/settings'
import type { Country } from './build'

const { emails, phones, enquiryPhones } = settings.customerCare
const { technicalAssistance } = settings

export const CustomerCareEmail: Record<Country | 'id', string> = emails

export const CONTACTNUMBER: Partial<Record<Country, string>> = phones
export const CONTACTNUMBER_GENERAL_ENQUIRIES: Partial<Record<Country, string>> = enquiryPhones

export const WHATSAPP_NUMBER_TECHNICAL_ASSISTANCE: Record<'SG' | 'MY' | 'TH', string> = {
  SG: technicalAssistance.sg,
  MY: technicalAssistance.my,
  TH: technicalAssistance.sg
}
