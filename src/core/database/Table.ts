import type { SqlValue } from '@platform/storage/SqliteEngine'
import { concatMap, distinctUntilChanged, Observable, Subject, startWith } from 'rxjs'
import type { Connection } from './Connection'
import type { Entity } from './entity'

export class RecordNotFoundError extends Error {
  override name = 'RecordNotFoundError'

  constructor(table: string, id: string) {
    super(`There is no record "${id}" in the table "${table}"`)
  }
}

/** A filter for records. Each field must equal the given value or, for a list, one of the given values. */
export type Conditions<R> = { readonly [F in keyof R]?: R[F] | readonly R[F][] }

/** The changes that one write has made to a table. Removed records are undefined. */
interface Changes<R> {
  records: Map<string, R | undefined>
  emptied: boolean
}

/** Reads one table. Records that were read by key are cached, and updated by writes. */
export class Table<R extends { readonly id: string }> {
  private readonly cached = new Map<string, R>()
  private readonly writes = new Subject<Changes<R>>()
  private pending: Changes<R> | undefined
  private version = 0

  constructor(
    readonly type: Entity<R>,
    private readonly connection: Connection
  ) {}

  async get(id: string): Promise<R | undefined> {
    const cached = this.cached.get(id)
    if (cached) return cached
    const { version } = this
    const [record] = await this.fetch({ id } as Conditions<R>)
    // Don't cache an outdated record: a write may have stored a newer one in the meantime.
    if (record && version === this.version) this.cached.set(id, record)
    return record
  }

  async find(id: string): Promise<R> {
    const record = await this.get(id)
    if (!record) throw new RecordNotFoundError(this.type.table, id)
    return record
  }

  /** Emits the record, and again after every write that changed it. Completes when the record is removed. */
  observe(id: string): Observable<R> {
    return new Observable(subscriber => {
      let last: R | undefined
      const emit = (record: R) => {
        if (record === last) return
        last = record
        subscriber.next(record)
      }
      const writes = this.writes.subscribe(({ records, emptied }) => {
        const record = records.get(id)
        if (record) emit(record)
        else if (emptied || records.has(id)) subscriber.complete()
      })
      // Emit a cached record at once, so that the screen doesn't show a loading view first.
      const cached = this.cached.get(id)
      if (cached) emit(cached)
      else {
        this.find(id).then(
          record => last ?? emit(record),
          error => subscriber.error(error)
        )
      }
      return writes
    })
  }

  /** Resolves to all matching records, oldest first. Lists of options are shown in this order. */
  async fetch(conditions: Conditions<R> = {}): Promise<R[]> {
    const rows = await this.select('*', conditions, ' ORDER BY rowid')
    return rows.map(this.type.read)
  }

  async count(conditions: Conditions<R> = {}): Promise<number> {
    const [row] = await this.select('count(*) AS "count"', conditions)
    return row!.count as number
  }

  /** Emits the number of matching records, and again after every write that changed it. */
  observeCount(conditions: Conditions<R> = {}): Observable<number> {
    return this.writes.pipe(
      startWith(undefined),
      concatMap(() => this.count(conditions)),
      distinctUntilChanged()
    )
  }

  private select(what: string, conditions: Conditions<R>, order = '') {
    const values: SqlValue[] = []
    const tests = Object.entries(conditions).map(([field, expected]) => {
      const column = this.type.columns.get(field)!
      if (!Array.isArray(expected)) {
        values.push(column.toSql(expected))
        return `"${column.name}" IS ?`
      }
      // A list is passed as one value, so that lists of any length share one prepared statement.
      values.push(JSON.stringify(expected.map(column.toSql)))
      return `"${column.name}" IN (SELECT value FROM json_each(?))`
    })
    const where = tests.length > 0 ? ` WHERE ${tests.join(' AND ')}` : ''
    return this.connection.all(`SELECT ${what} FROM "${this.type.table}"${where}${order}`, values)
  }

  /** Marks a record as changed. `notifyObservers` emits it once the write has ended. */
  markChanged(id: string, record: R | undefined) {
    if (record) this.cached.set(id, record)
    else this.cached.delete(id)
    this.startChange().records.set(id, record)
  }

  /** Notifies observers of new rows once the write has ended. The new rows aren't cached. */
  markGrown() {
    this.startChange()
  }

  markCleared() {
    this.cached.clear()
    this.pending = undefined
    this.startChange().emptied = true
  }

  notifyObservers() {
    const changes = this.pending
    this.pending = undefined
    if (changes) this.writes.next(changes)
  }

  private startChange() {
    this.version += 1
    this.pending ??= { records: new Map(), emptied: false }
    return this.pending
  }
}
