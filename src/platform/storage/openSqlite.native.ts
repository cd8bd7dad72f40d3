import { openDatabaseAsync, type SQLiteStatement } from 'expo-sqlite'
import type { SqliteEngine, SqlRow } from './SqliteEngine'

/** Opens a database in memory, which lasts until the app closes. */
export async function openSqlite(): Promise<SqliteEngine> {
  const database = await openDatabaseAsync(':memory:')
  const prepared = new Map<string, SQLiteStatement>()

  async function prepare(statement: string) {
    const existing = prepared.get(statement)
    if (existing) return existing
    const created = await database.prepareAsync(statement)
    prepared.set(statement, created)
    return created
  }

  return {
    exec: script => database.execAsync(script),
    async run(statement, values) {
      await (await prepare(statement)).executeAsync(values)
    },
    async all(statement, values) {
      const result = await (await prepare(statement)).executeAsync<SqlRow>(values)
      return result.getAllAsync()
    }
  }
}
