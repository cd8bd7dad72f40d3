import { asyncStore } from '@platform/asyncStore'
import { comparer, reaction, runInAction } from 'mobx'

let writes: Promise<void> = Promise.resolve()

/** Completes when every change made so far is saved; a reload of the scripts has to wait for it. */
export const savedStores = () => writes

async function readRecord(key: string): Promise<Record<string, unknown>> {
  try {
    const record = JSON.parse((await asyncStore.getItem(key)) ?? '{}')
    return record && typeof record === 'object' ? record : {}
  } catch {
    // A record that cannot be read is worth as much as none.
    return {}
  }
}

const afterOtherWrites = (key: string, write: () => Promise<void>) => {
  writes = writes.then(write).catch(error => console.warn(`${key} was not saved`, error))
}

/** Deletes what a store has saved. */
export const forgetRecord = (key: string) => afterOtherWrites(key, () => asyncStore.removeItem(key))

/** Restores the named fields of a store from its record, and saves them at every change from then on. */
export async function hydrate<S extends object>(key: string, store: S, fields: readonly (keyof S & string)[]) {
  const textOf = (field: keyof S) => JSON.stringify(store[field])
  const atFirst = new Map(fields.map(field => [field, textOf(field)]))
  const record = await readRecord(key)
  // A store that starts late may be changed by whoever has started it.
  const changed = fields.filter(field => textOf(field) !== atFirst.get(field))
  runInAction(() => {
    for (const field of fields) {
      if (field in record && !changed.includes(field)) store[field] = record[field] as S[typeof field]
    }
  })
  const valuesOf = (names: typeof fields) => Object.fromEntries(names.map(name => [name, store[name]]))
  /** Another tab may have changed the other fields. */
  const save = (names: typeof fields) => {
    const [all, changes] = [valuesOf(fields), valuesOf(names)]
    afterOtherWrites(key, async () =>
      asyncStore.setItem(key, JSON.stringify({ ...all, ...(await readRecord(key)), ...changes }))
    )
  }
  if (changed.length > 0) save(changed)
  reaction(
    () => fields.map(textOf),
    (texts, before) => save(fields.filter((_, index) => texts[index] !== before[index])),
    { equals: comparer.structural }
  )
}
