import type { SqliteEngine } from './SqliteEngine'

/**
 * In a browser the database lives in the page's memory. The files that browsers offer to SQLite
 * can be open in one tab only, and not at all on a page with an unsafe address.
 */
export async function openSqlite(): Promise<SqliteEngine> {
  const { createSqlite } = await import('./sqliteInPage')
  return createSqlite()
}
