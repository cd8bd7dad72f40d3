import { Call } from '../../../kit/icons/Call'
import { Email } from '../../../kit/icons/Email'
import { WhatsAppOutlined } from '../../../kit/icons/WhatsAppOutlined'

/** The ways to answer an enquirer as agents see them: channel, text and icon. */
export const contactActions = [
  ['Call', 'leads.call', Call],
  ['WhatsApp', 'leads.floating_bar.whatsapp', WhatsAppOutlined],
  ['Email', 'leads.floating_bar.email', Email]
] as const
