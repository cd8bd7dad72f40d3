import { asyncStore } from '@platform/asyncStore'
import { reaction, runInAction } from 'mobx'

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
  const record = await readRecord(key)
  runInAction(() => {
    for (const field of fields) {
      if (field in record) store[field] = record[field] as S[typeof field]
    }
  })
  reaction(
    () => JSON.stringify(Object.fromEntries(fields.map(field => [field, store[field]]))),
    text => afterOtherWrites(key, () => asyncStore.setItem(key, text))
  )
}
