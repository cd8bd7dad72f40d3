/** A synchronous store of texts. */
export interface KeyValueStore {
  get(key: string): string | undefined
  set(key: string, value: string): void
  remove(key: string): void
  keys(): string[]
  /**
   * Calls the listener with every key that changes, until the returned function is called. `isForeign`: another tab of
   * the browser has changed it.
   */
  observe(listener: (key: string, isForeign?: boolean) => void): () => void
}
