import { openProtectedStore, prepareProtectedStores } from '@platform/protectedStore'

/** A change that was sent, and whose outcome is not known yet. */
export interface Sent<B = unknown> {
  at: number
  /** What was there before it. */
  before?: B
}

/** For so long, nothing is sent again: a service may still carry out what it has not answered. */
const patience = 120_000
/** For so long, whoever sends it again looks first whether it was done. */
const memory = 3600_000

/** A phone's clock can be put back: what seems to come from the future holds nobody up for longer. */
const isWithin = (time: number, { at }: { at: number }) => Math.abs(Date.now() - at) < time

export const isRecent = (sent: { at: number }): boolean => isWithin(patience, sent)
export const isRemembered = (sent: { at: number }): boolean => isWithin(memory, sent)

/** By name; in one record, since browsers show the names of records in the clear. */
async function change(write: (all: Map<string, Sent>) => void): Promise<Map<string, Sent>> {
  await prepareProtectedStores()
  const store = openProtectedStore('unanswered')
  const text = store.get('sent')
  const all = new Map<string, Sent>(text ? JSON.parse(text) : [])
  for (const [name, sent] of all) if (!isRemembered(sent)) all.delete(name)
  write(all)
  const changed = all.size > 0 ? JSON.stringify([...all]) : undefined
  // Other tabs write there, too.
  if (changed === text) return all
  if (changed) store.set('sent', changed)
  else store.remove('sent')
  return all
}

/** What there is no room for, the store knows until the app ends. One that cannot be opened holds nobody up. */
const tried = (write: Parameters<typeof change>[0] = () => undefined) => change(write).catch(() => new Map())

/** What the last launch, or any tab, has sent in the last hour without hearing of its outcome. */
export const recallUnanswered = (): Promise<Map<string, Sent>> => tried()

export const keepUnanswered = (names: readonly string[], sent: Sent) =>
  tried(all => names.forEach(name => void all.set(name, sent)))

/** What was sent after the last one stays: nobody has told of it yet. */
export const forgetUnanswered = (names: readonly string[], last: Sent) =>
  tried(all => {
    for (const name of names) if ((all.get(name)?.at ?? 0) <= last.at) all.delete(name)
  })
