import { Platform } from 'react-native'
import { openOutside } from './outsideLinks'
import { settings } from './settings'

export const ExternalApps = { Whatsapp: 'Whatsapp', Line: 'Line' } as const
type ExternalApp = (typeof ExternalApps)[keyof typeof ExternalApps]

export const ExternalAppsConfig = {
  Whatsapp: { appStoreAppId: 310633997, playStoreAppId: 'com.whatsapp' },
  Line: { appStoreAppId: 443904275, playStoreAppId: 'jp.naver.line.android' }
} as const satisfies Record<ExternalApp, object>

/** Opens a conversation in another app, or the app's page in the store where it is missing. */
const chatApp = <Target>(app: ExternalApp, addressOf: (target: Target) => string) => {
  const { appStoreAppId, playStoreAppId } = ExternalAppsConfig[app]

  const getStoreUrl = (): string => {
    if (Platform.OS === 'ios') return `itms-apps://apps.apple.com/us/app/apple-store/${appStoreAppId}?mt=8`
    if (Platform.OS === 'android') return `market://details?id=${playStoreAppId}`
    return ''
  }
  const redirectToStore = async (): Promise<void> => {
    const address = getStoreUrl()
    if (address) await openOutside(address)
  }
  return {
    getStoreUrl,
    redirectToStore,
    /** Tells whether the conversation has opened. */
    async link(target: Target): Promise<boolean> {
      const isOpened = await openOutside(addressOf(target))
      if (!isOpened) await redirectToStore()
      return isOpened
    }
  }
}

interface WhatsappTarget {
  /** Goes into the address as it is: callers encode it. */
  message: string
  phone?: string | number
  whatsappUsername?: string
}

export const DeeplinkWhatsapp = chatApp('Whatsapp', ({ message, phone, whatsappUsername }: WhatsappTarget) => {
  const number = phone ? String(phone).replace(/[\s()-]/g, '') : ''
  // A browser cannot tell whether the app is there. This page leads to whatever there is.
  if (number && Platform.OS === 'web') return `${settings.chatAddress}/${number.replace('+', '')}?text=${message}`
  const receiver = number ? `phone=${number}` : `username=${whatsappUsername ?? ''}`
  return `whatsapp://send?text=${message}&${receiver}`
})

export const DeeplinkLine = chatApp('Line', ({ lineId }: { lineId?: string }) => {
  if (!lineId) return 'line://'
  return `${Platform.OS === 'web' ? settings.lineAddress : 'line://ti/p'}/~${lineId}`
})
