import { asyncStore } from '@platform/asyncStore'

/** A JSON record of the asynchronous store. Empty if there is none. */
export async function readRecord(key: string): Promise<Record<string, unknown>> {
  const text = await asyncStore.getItem(key)
  return text ? (JSON.parse(text) ?? {}) : {}
}
