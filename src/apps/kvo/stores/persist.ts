import { asyncStore } from '@platform/storage/asyncStore'
import { comparer, reaction, runInAction } from 'mobx'

let writes: Promise<void> = Promise.resolve()

/** Resolves when all changes so far have been saved. Wait for it before reloading the app. */
export const flushStores = () => writes

async function readRecord(key: string): Promise<Record<string, unknown>> {
  try {
    const record = JSON.parse((await asyncStore.getItem(key)) ?? '{}')
    return record && typeof record === 'object' ? record : {}
  } catch {
    // Treat invalid saved data like missing data.
    return {}
  }
}

const enqueueWrite = (key: string, write: () => Promise<void>) => {
  writes = writes.then(write).catch(error => console.warn(`${key} was not saved`, error))
}

/** Deletes the saved fields of a store. */
export const deleteRecord = (key: string) => enqueueWrite(key, () => asyncStore.removeItem(key))

/** Restores these fields of a store from the saved data, and saves them after every change from then on. */
export async function hydrate<S extends object>(key: string, store: S, fields: readonly (keyof S & string)[]) {
  const textOf = (field: keyof S) => JSON.stringify(store[field])
  const savedTexts = new Map(fields.map(field => [field, textOf(field)]))
  const record = await readRecord(key)
  // Keep fields that have already changed: the code that creates a lazy store may change it before the saved data is
  // loaded.
  const changed = fields.filter(field => textOf(field) !== savedTexts.get(field))
  runInAction(() => {
    for (const field of fields) {
      if (field in record && !changed.includes(field)) store[field] = record[field] as S[typeof field]
    }
  })
  const valuesOf = (names: typeof fields) => Object.fromEntries(names.map(name => [name, store[name]]))
  /** Saves only the changed fields, because another tab may have changed the others. */
  const save = (names: typeof fields) => {
    const [all, changes] = [valuesOf(fields), valuesOf(names)]
    enqueueWrite(key, async () =>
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
