import initSqlJs, { type Statement } from 'sql.js'
import wasmUrl from 'sql.js/dist/sql-wasm-browser.wasm'
import { readBytes } from '../network/readBody'
import type { SqliteEngine, SqlRow } from './SqliteEngine'

/** Downloads SQLite. The library can do that, too, but would never try again after a lost connection. */
async function fetchSqlite() {
  const response = await fetch(wasmUrl)
  if (!response.ok) throw new Error(`The download of SQLite failed with ${response.status}`)
  return (await readBytes(response)).buffer
}

export async function createSqlite(): Promise<SqliteEngine> {
  const { Database } = await initSqlJs({ wasmBinary: await fetchSqlite() })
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
