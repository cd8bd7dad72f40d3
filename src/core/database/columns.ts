import type { SqlValue } from '@platform/SqliteEngine'

/** How the values of one record field lie in the database. */
export interface Column<T> {
  /** The column's type in SQLite; without one, texts and numbers are kept as they come. */
  readonly type: 'TEXT' | 'REAL' | 'INTEGER' | ''
  toSql(value: unknown): SqlValue
  fromSql(stored: SqlValue): T
  /** The column's name, where it differs from the field's. */
  readonly name?: string
  readonly indexed?: boolean
}

/** Values of another kind store nothing: null in an optional column, else the kind's empty value. */
function kind<T>(optional: Column<T | null>, empty: SqlValue) {
  const required = { ...optional, toSql: (value: unknown) => optional.toSql(value) ?? empty } as Column<T>
  return { required, optional }
}

const unchanged = (stored: SqlValue) => stored
const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null)
const numberOrNull = (value: unknown) => (typeof value === 'number' && Number.isFinite(value) ? value : null)

export const text = kind({ type: 'TEXT', toSql: textOrNull, fromSql: unchanged } as Column<string | null>, '')
export const number = kind({ type: 'REAL', toSql: numberOrNull, fromSql: unchanged } as Column<number | null>, 0)
export const boolean = kind<boolean>(
  {
    type: 'INTEGER',
    toSql: value => (typeof value === 'boolean' ? Number(value) : null),
    fromSql: stored => (stored === null ? null : stored === 1)
  },
  0
)
/** A text or a number, given back as what it was. */
export const plain = kind(
  { type: '', toSql: value => textOrNull(value) ?? numberOrNull(value), fromSql: unchanged } as Column<
    string | number | null
  >,
  ''
)

/** Any JSON value, kept as text. Null leaves the column empty, and an empty column reads as absent. */
export const json = <T>(sanitize: (value: T) => T = value => value): Column<T | undefined> => ({
  type: 'TEXT',
  toSql: value => (value === null || value === undefined ? null : (JSON.stringify(sanitize(value as T)) ?? null)),
  fromSql: stored => (stored === null ? undefined : sanitize(JSON.parse(stored as string)))
})

/** Like `json`, but a null is kept and told from an absent value. */
export const nullableJson = <T>(): Column<T | null | undefined> => {
  const column = json<T | null>()
  return { ...column, toSql: value => (value === null ? 'null' : column.toSql(value)) }
}

/** Like `json`, but an empty column reads as null. */
export const jsonOrNull = <T>(): Column<T | null> => {
  const column = json<T>()
  return { ...column, fromSql: stored => column.fromSql(stored) ?? null }
}
