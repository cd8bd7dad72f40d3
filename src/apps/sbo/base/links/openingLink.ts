import { incomingLinks } from '@platform/links/incomingLinks'
import { messaging } from '@platform/vendors/messaging'
import { Platform } from 'react-native'

let wasOpeningLinkRead = false
/** The last link that arrived while nobody was signed in. */
let laterLink: string | undefined

/** Stores deep links that arrive before an agent is signed in, because phones report each link only once. */
export const storeEarlyLinks = (): (() => void) =>
  incomingLinks.observe(link => {
    laterLink = link
  })

async function readOpeningLink(): Promise<string | null> {
  const notification = await messaging.openingNotification().catch(() => null)
  return notification?.url || incomingLinks.getInitialLink().catch(() => null)
}

/**
 * Resolves to the link that opened the app, or to a newer link that arrived before the agent signed in. Returns each
 * link only once, to the first agent who signs in.
 */
export async function takeOpeningLink(): Promise<string | null> {
  const early = laterLink
  laterLink = undefined
  if (wasOpeningLinkRead && Platform.OS === 'web') return early ?? null
  wasOpeningLinkRead = true
  const opening = await readOpeningLink()
  incomingLinks.markInitialLinkHandled()
  return early ?? opening
}

/** Clears the link that opened the app once it has been read, so that it doesn't open again for the next agent. */
export function clearOpeningLink(): void {
  if (wasOpeningLinkRead) incomingLinks.clearLink()
}
