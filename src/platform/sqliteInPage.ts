import initSqlJs, { type Statement } from 'sql.js'
import wasmUrl from 'sql.js/dist/sql-wasm-browser.wasm'
import type { SqliteEngine, SqlRow } from './SqliteEngine'

export async function createSqlite(): Promise<SqliteEngine> {
  const { Database } = await initSqlJs({ locateFile: () => wasmUrl })
  const database = new Database()
  // There is only one connection, and nothing has to survive the page.
  database.exec('PRAGMA journal_mode = MEMORY; PRAGMA locking_mode = EXCLUSIVE')
  const prepared = new Map<string, Statement>()

  function prepare(statement: string) {
    const existing = prepared.get(statement)
    if (existing) return existing
    const created = database.prepare(statement)
    prepared.set(statement, created)
    return created
  }

  return {
    async exec(script) {
      database.exec(script)
    },
    async run(statement, values) {
      prepare(statement).run(values)
    },
    async all(statement, values) {
      const query = prepare(statement)
      const rows: SqlRow[] = []
      query.bind(values)
      while (query.step()) rows.push(query.getAsObject() as SqlRow)
      query.reset()
      return rows
    }
  }
}
