type Id = number | string

/** Records by ID, in insertion order. An ID can be a number or a string, because IDs from URLs are strings. */
export class Table<T extends { id: Id }> {
  private records = new Map<string, T>()

  constructor(records: Iterable<T> = []) {
    for (const record of records) this.add(record)
  }

  get size(): number {
    return this.records.size
  }

  [Symbol.iterator](): IterableIterator<T> {
    return this.records.values()
  }

  get(id: Id | null | undefined): T | undefined {
    return this.records.get(String(id))
  }

  where(test: (record: T) => boolean): T[] {
    return [...this.records.values()].filter(test)
  }

  find(test: (record: T) => boolean): T | undefined {
    for (const record of this.records.values()) if (test(record)) return record
    return undefined
  }

  add(record: T): T {
    this.records.set(String(record.id), record)
    return record
  }

  /** Changes the record in place, so that all references to it see the change. */
  update(id: Id, changes: Partial<T>): T | undefined {
    const record = this.get(id)
    return record && Object.assign(record, changes)
  }

  remove(id: Id): boolean {
    return this.records.delete(String(id))
  }

  /** Returns the next free ID, for tables with numeric IDs. */
  nextId(): number {
    let highest = 0
    for (const { id } of this.records.values()) highest = Math.max(highest, Number(id))
    return highest + 1
  }
}
