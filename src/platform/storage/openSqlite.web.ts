import type { SqliteEngine } from './SqliteEngine'

/**
 * In browsers, the database lives in the page's memory. The file storage that browsers offer SQLite works in one tab
 * only, and not at all on insecure pages.
 */
export async function openSqlite(): Promise<SqliteEngine> {
  const { createSqlite } = await import('./sqliteInPage')
  return createSqlite()
}
