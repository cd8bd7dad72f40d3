import { asyncStore } from '@platform/storage/asyncStore'

/** Stores values as JSON in `asyncStore`. */
// biome-ignore lint/complexity/noStaticOnlyClass: callers know it by this name
export class Storage {
  static async getItem<T = unknown>(key: string): Promise<T | string | undefined> {
    const text = await asyncStore.getItem(key)
    if (!text) return undefined
    // The value may be plain text instead of JSON, if other code has stored it.
    return Storage.isJsonString(text) ? Storage.parse<T>(text) : text
  }

  static setItem = (key: string, value: unknown): Promise<void> => asyncStore.setItem(key, Storage.stringify(value))

  /** Resolves to whether there was anything to remove. */
  static async removeItem(key: string): Promise<boolean> {
    if (!(await asyncStore.getItem(key))) return false
    await asyncStore.removeItem(key)
    return true
  }

  /** Clears the whole store, which also signs the agent out. */
  static clearAll = (): Promise<void> => asyncStore.clear()

  static isJsonString(text: string): boolean {
    try {
      JSON.parse(text)
      return true
    } catch {
      return false
    }
  }

  static stringify = (value: unknown): string => JSON.stringify(value)
  static parse = <T>(text: string): T => JSON.parse(text)
}
