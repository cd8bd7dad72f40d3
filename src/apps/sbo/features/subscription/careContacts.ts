import { settings } from '@platform/build/settings'

const { email, phone } = settings.sembrioCare

/** Contacts of customer care for use in texts. The phone number doesn't wrap. */
export const careContacts = { email, phone: phone.replaceAll(' ', '\u00a0') }
