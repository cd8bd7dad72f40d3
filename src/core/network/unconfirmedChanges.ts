import { openProtectedStore, prepareProtectedStores } from '@platform/protectedStore'

/** A change that was sent, but whose outcome isn't known yet. */
export interface UnconfirmedChange<B = unknown> {
  at: number
  /** The state before the change. */
  before?: B
}

/** In ms. How long a change isn't sent again, since the service may still carry it out. */
const resendDelay = 120_000
/** In ms. How long a change is looked for before it is sent again. */
const retention = 3600_000

/** Absolute, since a phone's clock can be set back: a time in the future must not block changes for longer. */
const isWithin = (time: number, { at }: { at: number }) => Math.abs(Date.now() - at) < time

export const isRecent = (sent: { at: number }): boolean => isWithin(resendDelay, sent)
export const isStillStored = (sent: { at: number }): boolean => isWithin(retention, sent)

/**
 * Changes the entries, which are stored by name. All share one record, since browsers don't encrypt the names of
 * records.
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
  // Only write changes, since other tabs also write to this record.
  if (changed === text) return all
  if (changed) store.set('sent', changed)
  else store.remove('sent')
  return all
}

/** Returns an empty map if the store can't be opened. Changes are then sent without being remembered. */
const tryUpdate = (write: Parameters<typeof updateEntries>[0] = () => undefined) =>
  updateEntries(write).catch(() => new Map())

/** Resolves to the changes that the last launch, or any tab, has sent in the last hour without knowing the outcome. */
export const loadUnconfirmed = (): Promise<Map<string, UnconfirmedChange>> => tryUpdate()

export const storeUnconfirmed = (names: readonly string[], sent: UnconfirmedChange) =>
  tryUpdate(all => names.forEach(name => void all.set(name, sent)))

/** Keeps changes that were sent after `last`, since their outcome hasn't been reported yet. */
export const clearUnconfirmed = (names: readonly string[], last: UnconfirmedChange) =>
  tryUpdate(all => {
    for (const name of names) if ((all.get(name)?.at ?? 0) <= last.at) all.delete(name)
  })
