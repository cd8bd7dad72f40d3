import { openURL } from 'expo-linking'
import { Platform } from 'react-native'

/**
 * Schemes that browsers pass on to other apps. A stored URL with any other scheme, such as `javascript:`, would run
 * inside the app's page.
 */
const appSchemes = ['tel:', 'mailto:', 'sms:', 'whatsapp:', 'line:']

/** Opens a new tab, since a page that replaced the app would interrupt the agent. */
function openTab(address: string): boolean {
  const tab = window.open(address, '_blank')
  // With "noopener", `window.open` wouldn't tell whether the browser has blocked the tab.
  if (tab) tab.opener = null
  return tab !== null
}

/** Opens a URL in a browser, the dialler or another app. Resolves to false if nothing can open it. */
export async function openExternally(address: string): Promise<boolean> {
  try {
    if (Platform.OS === 'web') {
      const { protocol } = new URL(address)
      if (/^https?:$/.test(protocol)) return openTab(address)
      if (!appSchemes.includes(protocol)) return false
    }
    // Don't check with `canOpenURL`, which only knows the schemes that the native project declares. `openURL` rejects
    // if nothing can open the URL.
    await openURL(address)
    return true
  } catch {
    return false
  }
}

/**
 * Opens a URL that still has to be requested. Browsers block tabs that open long after a press, so an empty tab opens
 * at once and is redirected later. Resolves to false if there is no URL, or nothing can open it.
 */
export async function openExternallyOnceKnown(request: Promise<string | null>): Promise<boolean> {
  const tab = Platform.OS === 'web' ? window.open('', '_blank') : null
  const address = await request.catch(() => null)
  if (!tab) return address !== null && openExternally(address)
  if (!address || !/^https?:/i.test(address) || tab.closed) {
    tab.close()
    return false
  }
  tab.opener = null
  tab.location.replace(address)
  return true
}

export const callNumber = (number: string) => openExternally(`tel:${number.replace(/\s/g, '')}`)

export const sendEmail = (address: string) => openExternally(`mailto:${address}`)
