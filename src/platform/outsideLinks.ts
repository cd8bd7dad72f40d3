import { openURL } from 'expo-linking'
import { Platform } from 'react-native'

/** Those of other apps, which browsers hand on. Whatever else a stored address may hold would run in the app's page. */
const appSchemes = ['tel:', 'mailto:', 'sms:', 'whatsapp:', 'line:']

/** A page in the place of the app would end what the agent is doing. */
function openTab(address: string): boolean {
  const tab = window.open(address, '_blank')
  // Not by "noopener", which hides whether the browser has blocked the tab.
  if (tab) tab.opener = null
  return tab !== null
}

/** Hands an address to whatever opens it: a browser, the dialler, another app. False when nothing can. */
export async function openOutside(address: string): Promise<boolean> {
  try {
    if (Platform.OS === 'web') {
      const { protocol } = new URL(address)
      if (/^https?:$/.test(protocol)) return openTab(address)
      if (!appSchemes.includes(protocol)) return false
    }
    // Asking first would need every scheme to be declared to the phone; a refusal says the same.
    await openURL(address)
    return true
  } catch {
    return false
  }
}

/**
 * Opens an address that still has to be asked for. Browsers block a tab that opens after a wait, so it opens at the
 * press, and is led on. False when there is no address, or nothing opens it.
 */
export async function openOutsideOnceKnown(asked: Promise<string | null>): Promise<boolean> {
  const tab = Platform.OS === 'web' ? window.open('', '_blank') : null
  const address = await asked.catch(() => null)
  if (!tab) return address !== null && openOutside(address)
  if (!address || !/^https?:/i.test(address) || tab.closed) {
    tab.close()
    return false
  }
  tab.opener = null
  tab.location.replace(address)
  return true
}

export const callNumber = (number: string) => openOutside(`tel:${number.replace(/\s/g, '')}`)

export const sendEmail = (address: string) => openOutside(`mailto:${address}`)
