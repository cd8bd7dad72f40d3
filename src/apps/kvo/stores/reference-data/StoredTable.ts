import { asyncStore } from '@platform/storage/asyncStore'

/** A table that `ReferenceDataFetcher` stores as JSON. It is large, so it is only parsed again after a change. */
export class StoredTable<T extends object> {
  private pendingRead: Promise<T> | undefined
  private text: string | undefined
  private table: T | undefined

  constructor(
    private readonly key: string,
    /** Error message for an empty table. */
    private readonly reason: string
  ) {}

  /** Reads and parses the table. Rejects if it is missing or isn't valid JSON. Simultaneous calls share one read. */
  read(): Promise<T> {
    this.pendingRead ??= this.parse().finally(() => {
      this.pendingRead = undefined
    })
    return this.pendingRead
  }

  private async parse(): Promise<T> {
    const text = (await asyncStore.getItem(this.key)) ?? ''
    if (!this.table || text !== this.text) {
      this.table = JSON.parse(text) as T
      this.text = text
      if (!this.table) throw new Error(this.reason)
    }
    return this.table
  }
}
