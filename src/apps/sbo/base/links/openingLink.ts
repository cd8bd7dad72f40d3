import { incomingLinks } from '@platform/incomingLinks'
import { messaging } from '@platform/messaging'
import { Platform } from 'react-native'

let wasOpeningLinkRead = false
/** The last link that arrived while nobody was signed in. */
let laterLink: string | undefined

/** Keeps links that arrive before the signed-in part observes them. Phones report each link only once. */
export const storeEarlyLinks = (): (() => void) =>
  incomingLinks.observe(link => {
    laterLink = link
  })

async function readOpeningLink(): Promise<string | null> {
  const notification = await messaging.openingNotification().catch(() => null)
  return notification?.url || incomingLinks.getInitialLink().catch(() => null)
}

/**
 * Resolves to the link that opened the app, or to a later one. Each link is returned once, to the first agent who signs
 * in. Phones can open the app with another link while it is running.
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

/** Forgets a link that was followed, so that the next agent doesn't follow it, too. Keeps one that is waiting. */
export function clearOpeningLink(): void {
  if (wasOpeningLinkRead) incomingLinks.clearLink()
}
