/** A synchronous store of strings. */
export interface KeyValueStore {
  get(key: string): string | undefined
  set(key: string, value: string): void
  remove(key: string): void
  keys(): string[]
  /**
   * Calls the listener with each changed key until the returned function is called. `isFromOtherTab` means that another
   * browser tab made the change.
   */
  observe(listener: (key: string, isFromOtherTab?: boolean) => void): () => void
}
