import { Platform } from 'react-native'
import { settings } from '../build/settings'
import { openExternally } from './outsideLinks'

export const ExternalApps = { Whatsapp: 'Whatsapp', Line: 'Line' } as const
type ExternalApp = (typeof ExternalApps)[keyof typeof ExternalApps]

export const ExternalAppsConfig = {
  Whatsapp: { appStoreAppId: 310633997, playStoreAppId: 'com.whatsapp' },
  Line: { appStoreAppId: 443904275, playStoreAppId: 'jp.naver.line.android' }
} as const satisfies Record<ExternalApp, object>

/** Opens conversations in a chat app, or the app's store page if it isn't installed. */
const chatApp = <Target>(app: ExternalApp, addressOf: (target: Target) => string) => {
  const { appStoreAppId, playStoreAppId } = ExternalAppsConfig[app]

  const getStoreUrl = (): string => {
    if (Platform.OS === 'ios') return `itms-apps://apps.apple.com/us/app/apple-store/${appStoreAppId}?mt=8`
    if (Platform.OS === 'android') return `market://details?id=${playStoreAppId}`
    return ''
  }
  const redirectToStore = async (): Promise<void> => {
    const address = getStoreUrl()
    if (address) await openExternally(address)
  }
  return {
    getStoreUrl,
    redirectToStore,
    /** Resolves to whether the conversation opened. */
    async link(target: Target): Promise<boolean> {
      const isOpened = await openExternally(addressOf(target))
      if (!isOpened) await redirectToStore()
      return isOpened
    }
  }
}

interface WhatsappTarget {
  /** Must be URL-encoded. */
  message: string
  phone?: string | number
  whatsappUsername?: string
}

export const DeeplinkWhatsapp = chatApp('Whatsapp', ({ message, phone, whatsappUsername }: WhatsappTarget) => {
  const number = phone ? String(phone).replace(/[\s()-]/g, '') : ''
  // Browsers can't tell whether WhatsApp is installed. This page opens either the app or the web version.
  if (number && Platform.OS === 'web') return `${settings.chatAddress}/${number.replace('+', '')}?text=${message}`
  const receiver = number ? `phone=${number}` : `username=${whatsappUsername ?? ''}`
  return `whatsapp://send?text=${message}&${receiver}`
})

export const DeeplinkLine = chatApp('Line', ({ lineId }: { lineId?: string }) => {
  if (!lineId) return 'line://'
  return `${Platform.OS === 'web' ? settings.lineAddress : 'line://ti/p'}/~${lineId}`
})
