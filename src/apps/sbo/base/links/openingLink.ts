import { incomingLinks } from '@platform/incomingLinks'
import { messaging } from '@platform/messaging'
import { KEY } from '../storage/KEY'
import { records } from '../storage/records'

let opening: string | null | undefined

async function read(): Promise<string | null> {
  const notification = await messaging.openingNotification().catch(() => null)
  return notification?.url || incomingLinks.opening().catch(() => null)
}

/** The link that started the app. It counts once, for the first agent who gets in. */
export async function takeOpeningLink(): Promise<string | null> {
  if (opening !== undefined) return null
  opening = null
  opening = await read()
  const followed = await records.getItem(KEY.openingLink).catch(() => null)
  if (followed === null) return opening
  await records.removeItem(KEY.openingLink).catch(() => undefined)
  return opening === followed ? null : opening
}

/** What one agent has followed is not for the next. A link that nobody has followed yet still waits. */
export async function leaveOpeningLink(): Promise<void> {
  if (opening === undefined) return
  incomingLinks.forget()
  // A phone goes on naming it after the app's scripts have begun anew.
  if (opening && opening === (await read())) await records.setItem(KEY.openingLink, opening)
}
