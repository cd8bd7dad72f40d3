export type SqlValue = string | number | null
export type SqlRow = Record<string, SqlValue>

/** An open SQLite database. Prepared statements are reused, so callers must await each call before the next. */
export interface SqliteEngine {
  /** Runs one or more statements without parameters. */
  exec(script: string): Promise<void>
  run(statement: string, values: SqlValue[]): Promise<void>
  all(statement: string, values: SqlValue[]): Promise<SqlRow[]>
}
