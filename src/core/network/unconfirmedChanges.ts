import { openProtectedStore, prepareProtectedStores } from '@platform/storage/protectedStore'

/** A change that was sent, but whose outcome isn't known yet. */
export interface UnconfirmedChange<B = unknown> {
  at: number
  /** The state before the change. */
  before?: B
}

/** How long to wait before a change is sent again, in ms. Until then, the service may still carry it out. */
const resendDelay = 120_000
/** How long a change is remembered, in ms. Until then, the app checks whether it was made before sending it again. */
const retention = 3600_000

/**
 * Uses the absolute difference: if the phone's clock was set back, `at` is in the future, and would otherwise block
 * changes for too long.
 */
const isWithin = (time: number, { at }: { at: number }) => Math.abs(Date.now() - at) < time

export const isRecent = (sent: { at: number }): boolean => isWithin(resendDelay, sent)
export const isStillStored = (sent: { at: number }): boolean => isWithin(retention, sent)

/**
 * Updates the stored changes. They share one storage key, since browsers don't encrypt keys, and a change's name would
 * be readable.
 */
async function updateEntries(
  write: (all: Map<string, UnconfirmedChange>) => void
): Promise<Map<string, UnconfirmedChange>> {
  await prepareProtectedStores()
  const store = openProtectedStore('unanswered')
  const text = store.get('sent')
  const all = new Map<string, UnconfirmedChange>(text ? JSON.parse(text) : [])
  for (const [name, sent] of all) if (!isStillStored(sent)) all.delete(name)
  write(all)
  const changed = all.size > 0 ? JSON.stringify([...all]) : undefined
  // Don't write unchanged text, which could overwrite what another tab has written.
  if (changed === text) return all
  if (changed) store.set('sent', changed)
  else store.remove('sent')
  return all
}

/** Returns an empty map if the store can't be opened. Changes are then sent without being remembered. */
const tryUpdate = (write: Parameters<typeof updateEntries>[0] = () => undefined) =>
  updateEntries(write).catch(() => new Map())

/**
 * Resolves to the last hour's changes with an unknown outcome, including those from other tabs and from before a
 * restart.
 */
export const loadUnconfirmed = (): Promise<Map<string, UnconfirmedChange>> => tryUpdate()

export const storeUnconfirmed = (names: readonly string[], sent: UnconfirmedChange) =>
  tryUpdate(all => names.forEach(name => void all.set(name, sent)))

/** Removes the named changes. Changes sent after `last` are kept, since their outcome hasn't been reported yet. */
export const clearUnconfirmed = (names: readonly string[], last: UnconfirmedChange) =>
  tryUpdate(all => {
    for (const name of names) if ((all.get(name)?.at ?? 0) <= last.at) all.delete(name)
  })
