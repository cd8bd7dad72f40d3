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

export const callNumber = (number: string) => openOutside(`tel:${number.replace(/\s/g, '')}`)

export const sendEmail = (address: string) => openOutside(`mailto:${address}`)
