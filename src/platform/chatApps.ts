import { Platform } from 'react-native'
import { openOutside } from './outsideLinks'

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
    async link(target: Target): Promise<void> {
      if (!(await openOutside(addressOf(target)))) await redirectToStore()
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
  const receiver = phone ? `phone=${String(phone).replace(/\s/g, '')}` : `username=${whatsappUsername ?? ''}`
  return `whatsapp://send?text=${message}&${receiver}`
})

export const DeeplinkLine = chatApp('Line', ({ lineId }: { lineId?: string }) =>
  lineId ? `line://ti/p/~${lineId}` : 'line://'
)
