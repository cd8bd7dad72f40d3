import { asyncStore } from '@platform/asyncStore'

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

async function getItem<T = unknown>(key: string): Promise<T | null> {
  const text = await asyncStore.getItem(key)
  return text === null ? null : (parse(text) as T)
}

const multiRemove = async (keys: readonly string[]): Promise<void> => {
  await Promise.all(keys.map(asyncStore.removeItem))
}

export const records = {
  setItem: (key: string, value: unknown): Promise<void> => asyncStore.setItem(key, JSON.stringify(value)),

  /** Text that is no JSON comes as it is stored. */
  getItem,

  /** A value that is missing, false, 0 or empty gives its default. */
  async multiGet<K extends string, T>(pairs: readonly (readonly [key: K, otherwise: T])[]): Promise<Record<K, T>> {
    const entries = await Promise.all(
      pairs.map(async ([key, otherwise]) => [key, (await getItem<T>(key)) || otherwise] as const)
    )
    return Object.fromEntries(entries) as Record<K, T>
  },

  multiRemove,
  removeItem: (key: string): Promise<void> => multiRemove([key])
}
