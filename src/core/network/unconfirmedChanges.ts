import { openProtectedStore, prepareProtectedStores } from '@platform/protectedStore'

/** A change that was sent, but whose outcome isn't known yet. */
export interface UnconfirmedChange<B = unknown> {
  at: number
  /** The state before the change. */
  before?: B
}

/** In ms. How long a change isn't sent again, since the service may still carry it out. */
const timeout = 120_000
/** In ms. How long a change is looked for before it is sent again. */
const memory = 3600_000

/** Absolute, since a phone's clock can be set back: a time in the future must not block changes for longer. */
const isWithin = (time: number, { at }: { at: number }) => Math.abs(Date.now() - at) < time

export const isRecent = (sent: { at: number }): boolean => isWithin(timeout, sent)
export const isStillStored = (sent: { at: number }): boolean => isWithin(memory, sent)

/**
 * Changes the entries, which are stored by name. All share one record, since browsers don't encrypt the names of
 * records.
 */
async function change(write: (all: Map<string, UnconfirmedChange>) => void): Promise<Map<string, UnconfirmedChange>> {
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

/** If the store can't be opened, changes are sent without being remembered. */
const tryChange = (write: Parameters<typeof change>[0] = () => undefined) => change(write).catch(() => new Map())

/** What the last launch, or any tab, has sent in the last hour without knowing the outcome. */
export const loadUnconfirmed = (): Promise<Map<string, UnconfirmedChange>> => tryChange()

export const storeUnconfirmed = (names: readonly string[], sent: UnconfirmedChange) =>
  tryChange(all => names.forEach(name => void all.set(name, sent)))

/** Keeps changes that were sent after `last`, since their outcome hasn't been reported yet. */
export const clearUnconfirmed = (names: readonly string[], last: UnconfirmedChange) =>
  tryChange(all => {
    for (const name of names) if ((all.get(name)?.at ?? 0) <= last.at) all.delete(name)
  })
