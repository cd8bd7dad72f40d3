import type { Engine, Globals } from '../Engine'

/** URL schemes that the app declares. For any other, phones report that nothing can open it. */
const known = /^(https?|tel|mailto|sms|whatsapp):/

/** The other apps on the phone. All those that the app looks for are installed. */
export class OtherApps {
  /** URLs and content that the app has passed to them. */
  readonly opened: string[] = []

  modules(engine: Engine, openOwn: (name: string) => Promise<void>): Globals {
    const openURL = async (address: string) => this.opened.push(address) > 0
    const openSettings = async () => void this.opened.push('settings')
    const linking = {
      openURL,
      openSettings,
      canOpenURL: async (address: string) => known.test(address),
      getInitialURL: async () => null
    }
    const open = async ({ urls, url = urls?.[0], message }: Globals) => {
      await openOwn('the share sheet')
      this.opened.push(url ?? message)
      return engine.copy({ success: true, message: '' })
    }
    return { LinkingManager: linking, IntentAndroid: linking, RNShare: { open, isBase64File: async () => false } }
  }
}
