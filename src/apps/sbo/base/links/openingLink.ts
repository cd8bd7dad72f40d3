import { incomingLinks } from '@platform/incomingLinks'
import { messaging } from '@platform/messaging'
import { Platform } from 'react-native'

let isTaken = false
/** Has come while nobody was signed in. */
let later: string | undefined

/** Keeps what arrives before the signed-in part hears links itself. Phones name each of them once. */
export const keepEarlyLinks = (): (() => void) =>
  incomingLinks.observe(link => {
    later = link
  })

async function read(): Promise<string | null> {
  const notification = await messaging.openingNotification().catch(() => null)
  return notification?.url || incomingLinks.opening().catch(() => null)
}

/**
 * The link that started the app, or a later one. It counts once, for the first agent who gets in. A phone may show the
 * app anew for another link without ending it in between.
 */
export async function takeOpeningLink(): Promise<string | null> {
  const early = later
  later = undefined
  if (isTaken && Platform.OS === 'web') return early ?? null
  isTaken = true
  const opening = await read()
  incomingLinks.taken()
  return early ?? opening
}

/** What one agent has followed is not for the next. A link that nobody has followed yet still waits. */
export function leaveOpeningLink(): void {
  if (isTaken) incomingLinks.forget()
}
