import { Call } from '../../../kit/icons/Call'
import { Email } from '../../../kit/icons/Email'
import { WhatsAppOutlined } from '../../../kit/icons/WhatsAppOutlined'

/** Channel, text ID and icon of each contact button. */
export const contactActions = [
  ['Call', 'leads.call', Call],
  ['WhatsApp', 'leads.floating_bar.whatsapp', WhatsAppOutlined],
  ['Email', 'leads.floating_bar.email', Email]
] as const
