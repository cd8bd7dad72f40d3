import { settings } from '@platform/build/settings'
import { Linking } from 'react-native'

/** Opens WhatsApp chats by phone number. */
export const WhatsApp = {
  /** Whether WhatsApp is installed. False until `initialize` has checked it. */
  isInstalled: false,

  async initialize(): Promise<void> {
    WhatsApp.isInstalled = await WhatsApp.testInstallation()
  },

  testInstallation: (): Promise<boolean> => Linking.canOpenURL('whatsapp://send?text=test').catch(() => false),

  /** Formats a phone number for a WhatsApp link: only digits, without leading zeros. */
  buildWhatsAppNumber: (number?: unknown): string | undefined =>
    typeof number === 'string' ? number.replace(/[\s+()-]/g, '').replace(/^0+/, '') : undefined,

  createChatLink(number?: string | null, message?: string): string {
    const receiver = encodeURIComponent(WhatsApp.buildWhatsAppNumber(number) ?? '')
    return `${settings.chatAddress}/${receiver}${message ? `?text=${encodeURIComponent(message)}` : ''}`
  },

  /** Opens a WhatsApp chat. Rejects if the phone can't open the link. */
  async beginChat(number?: string | null, message?: string): Promise<void> {
    await Linking.openURL(WhatsApp.createChatLink(number, message))
  }
}
