/** Names of the contact methods, by the service's codes. */
export const LeadSourcesMap: Partial<Record<string, string>> = {
  PHONE_REVEAL: 'Phone Reveal',
  CALL: 'Call',
  WHATSAPP: 'WhatsApp',
  SMS: 'SMS',
  ENQUIRY: 'Enquiry',
  EMAIL: 'Email',
  WHATSAPP2: 'Kelvaro & Sembrio WhatsApp'
}
