import type { SqlValue } from '@platform/storage/SqliteEngine'

/** How the values of a record's field are stored. */
export interface Column<T> {
  /** The column's SQLite type. Without a type, strings and numbers are stored unchanged. */
  readonly type: 'TEXT' | 'REAL' | 'INTEGER' | ''
  toSql(value: unknown): SqlValue
  fromSql(stored: SqlValue): T
  /** The column's name, if it differs from the field's. */
  readonly name?: string
  readonly indexed?: boolean
}

/**
 * Returns a required and an optional column of the same type. A value of another type is stored as null in the optional
 * column, and as `empty` in the required one.
 */
function columnPair<T>(optional: Column<T | null>, empty: SqlValue) {
  const required = { ...optional, toSql: (value: unknown) => optional.toSql(value) ?? empty } as Column<T>
  return { required, optional }
}

const unchanged = (stored: SqlValue) => stored
const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null)
const numberOrNull = (value: unknown) => (typeof value === 'number' && Number.isFinite(value) ? value : null)

export const text = columnPair({ type: 'TEXT', toSql: textOrNull, fromSql: unchanged } as Column<string | null>, '')
export const number = columnPair({ type: 'REAL', toSql: numberOrNull, fromSql: unchanged } as Column<number | null>, 0)
export const boolean = columnPair<boolean>(
  {
    type: 'INTEGER',
    toSql: value => (typeof value === 'boolean' ? Number(value) : null),
    fromSql: stored => (stored === null ? null : stored === 1)
  },
  0
)
/** A column for strings and numbers. A stored value keeps its type. */
export const stringOrNumber = columnPair(
  { type: '', toSql: value => textOrNull(value) ?? numberOrNull(value), fromSql: unchanged } as Column<
    string | number | null
  >,
  ''
)

/** A column for any JSON value, stored as text. Null is read back as undefined. */
export const json = <T>(sanitize: (value: T) => T = value => value): Column<T | undefined> => ({
  type: 'TEXT',
  toSql: value => (value === null || value === undefined ? null : (JSON.stringify(sanitize(value as T)) ?? null)),
  fromSql: stored => (stored === null ? undefined : sanitize(JSON.parse(stored as string)))
})

/** Like `json`, but distinguishes null from undefined. */
export const nullableJson = <T>(): Column<T | null | undefined> => {
  const column = json<T | null>()
  return { ...column, toSql: value => (value === null ? 'null' : column.toSql(value)) }
}

/** Like `json`, but null and undefined are both read as null. */
export const jsonOrNull = <T>(): Column<T | null> => {
  const column = json<T>()
  return { ...column, fromSql: stored => column.fromSql(stored) ?? null }
}
