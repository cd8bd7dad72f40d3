export type SqlValue = string | number | null
export type SqlRow = Record<string, SqlValue>

/** An open SQLite database. It prepares each statement once; callers wait for one call before the next. */
export interface SqliteEngine {
  /** Runs any number of statements, without values. */
  exec(script: string): Promise<void>
  run(statement: string, values: SqlValue[]): Promise<void>
  all(statement: string, values: SqlValue[]): Promise<SqlRow[]>
}
