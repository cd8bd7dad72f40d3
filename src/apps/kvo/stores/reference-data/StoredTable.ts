import { asyncStore } from '@platform/asyncStore'

/** A table that the updater keeps as JSON text. It is large, so it is parsed once for each change. */
export class StoredTable<T extends object> {
  private reading: Promise<T> | undefined
  private text: string | undefined
  private table: T | undefined

  constructor(
    private readonly key: string,
    /** Why an empty table is refused. */
    private readonly reason: string
  ) {}

  /** Rejects when nothing is stored, or no JSON. Those who ask at the same time share one reading. */
  read(): Promise<T> {
    this.reading ??= this.parse().finally(() => {
      this.reading = undefined
    })
    return this.reading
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
