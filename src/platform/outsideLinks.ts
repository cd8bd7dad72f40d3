import { openURL } from 'expo-linking'
import { Platform } from 'react-native'

/** Hands an address to whatever opens it: a browser, the dialler, another app. False when nothing can. */
export async function openOutside(address: string): Promise<boolean> {
  try {
    // A page in the place of the app would end what the agent is doing.
    if (Platform.OS === 'web' && /^https?:/.test(address)) window.open(address, '_blank', 'noopener')
    // Asking first would need every scheme to be declared to the phone; a refusal says the same.
    else await openURL(address)
    return true
  } catch {
    return false
  }
}

export const callNumber = (number: string) => openOutside(`tel:${number.replace(/\s/g, '')}`)

export const sendEmail = (address: string) => openOutside(`mailto:${address}`)
