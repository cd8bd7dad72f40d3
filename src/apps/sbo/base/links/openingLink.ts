import { incomingLinks } from '@platform/incomingLinks'
import { messaging } from '@platform/messaging'
import { Platform } from 'react-native'
import { KEY } from '../storage/KEY'
import { records } from '../storage/records'

let opening: string | null | undefined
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
  if (opening !== undefined && Platform.OS === 'web') return early ?? null
  opening = null
  opening = await read()
  incomingLinks.taken()
  const followed = await records.getItem(KEY.openingLink).catch(() => null)
  if (followed !== null) await records.removeItem(KEY.openingLink).catch(() => undefined)
  return early ?? (opening === followed ? null : opening)
}

/** What one agent has followed is not for the next. A link that nobody has followed yet still waits. */
export async function leaveOpeningLink(): Promise<void> {
  if (opening === undefined) return
  incomingLinks.forget()
  // A phone goes on naming it after the app's scripts have begun anew.
  if (opening && opening === (await read())) await records.setItem(KEY.openingLink, opening)
}
