import type { SqlRow, SqlValue } from '@platform/storage/SqliteEngine'
import { type Column, text } from './columns'

export type TableScheme = Record<string, Column<unknown>>

/** Immutable snapshot of a record in a table. To change the stored record, use a `Writer`. */
export type RecordOf<S extends TableScheme> = { readonly id: string } & {
  readonly [F in keyof S]: S[F] extends Column<infer T> ? T : never
}

/** Mutable record that a `Writer` changes. Null or undefined clears a field. */
export type Writable<R> = { -readonly [F in keyof R]: R[F] | null | undefined }
export type Writer<R> = (record: Writable<R>) => void

/** A table, and how its rows map to records. */
export interface Entity<R = { readonly id: string }> {
  readonly table: string
  /** Columns by field name. The first column is the key. */
  readonly columns: ReadonlyMap<string, Column<unknown> & { name: string }>
  /** A record without any values, from which new records are created. */
  readonly blank: R
  read(row: SqlRow): R
}

export function entity<S extends TableScheme>(table: string, scheme: S): Entity<RecordOf<S>> {
  const columns = new Map(
    Object.entries({ id: text.required, ...scheme }).map(([field, column]) => [field, { name: field, ...column }])
  )

  function read(row: SqlRow) {
    const record: Record<string, unknown> = {}
    for (const [field, column] of columns) record[field] = column.fromSql(row[column.name] ?? null)
    return record as RecordOf<S>
  }

  const blank: SqlRow = {}
  for (const column of columns.values()) blank[column.name] = column.toSql(undefined)
  return { table, columns, blank: read(blank), read }
}

/** Runs a writer on a copy of the record. Returns the copy, and the new values of the changed columns as `stored`. */
export function edit<R extends { readonly id: string }>(type: Entity<R>, record: R, writer: Writer<R>) {
  const next: Record<string, unknown> = { ...record }
  const stored = new Map<string, SqlValue>()
  const editor = new Proxy(next, {
    set(_, field: string, value) {
      const column = type.columns.get(field)
      const isKeyOfStoredRow = field === 'id' && record.id !== ''
      if (column && !isKeyOfStoredRow) {
        const sql = column.toSql(value)
        next[field] = column.fromSql(sql)
        if (next[field] === record[field as keyof R]) stored.delete(column.name)
        else stored.set(column.name, sql)
      }
      return true
    }
  })
  writer(editor as Writable<R>)
  return { record: next as R, stored }
}
