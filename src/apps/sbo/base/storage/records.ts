import { asyncStore } from '@platform/storage/asyncStore'

type Pair = readonly [key: string, fallback: unknown]
type Widened<T> = T extends boolean ? boolean : T extends string ? string : T extends number ? number : T
type Values<P extends readonly Pair[]> = { [E in P[number] as E[0]]: Widened<E[1]> }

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

  /** Reads a value. If the stored text isn't JSON, returns the text unchanged. */
  getItem,

  /** Reads several values. Uses the default for each value that is missing, false, 0 or empty. */
  async multiGet<const P extends readonly Pair[]>(pairs: P): Promise<Values<P>> {
    const entries = await Promise.all(
      pairs.map(async ([key, fallback]) => [key, (await getItem(key)) || fallback] as const)
    )
    return Object.fromEntries(entries) as Values<P>
  },

  multiRemove,
  removeItem: (key: string): Promise<void> => multiRemove([key])
}
