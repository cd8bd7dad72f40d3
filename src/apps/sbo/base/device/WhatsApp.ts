import { settings } from '@platform/settings'
import { Linking } from 'react-native'

/** Opens chats with a phone number. */
export const WhatsApp = {
  /** Whether the phone has the app, once `initialize` has found out. */
  isInstalled: false,

  async initialize(): Promise<void> {
    WhatsApp.isInstalled = await WhatsApp.testInstallation()
  },

  testInstallation: (): Promise<boolean> => Linking.canOpenURL('whatsapp://send?text=test').catch(() => false),

  /** The number without signs and leading zeros. */
  buildWhatsAppNumber: (number?: unknown): string | undefined =>
    typeof number === 'string' ? number.replace(/[\s+()-]/g, '').replace(/^0+/, '') : undefined,

  createChatLink(number?: string | null, message?: string): string {
    const receiver = encodeURIComponent(WhatsApp.buildWhatsAppNumber(number) ?? '')
    return `${settings.chatAddress}/${receiver}${message ? `?text=${encodeURIComponent(message)}` : ''}`
  },

  /** Fails when the phone cannot open it. */
  async beginChat(number?: string | null, message?: string): Promise<void> {
    await Linking.openURL(WhatsApp.createChatLink(number, message))
  }
}
