import { asyncStore } from '@platform/storage/asyncStore'

/** Reads a JSON value from the asynchronous store. Resolves to an empty object if there is none. */
export async function readRecord(key: string): Promise<Record<string, unknown>> {
  const text = await asyncStore.getItem(key)
  return text ? (JSON.parse(text) ?? {}) : {}
}
