/*
 * Opens in-memory databases by name and wraps the synchronous calls of sql.js in promises.
 */
import type { Database, SqlValue, Statement } from 'sql.js'

// Real SQLite behind the API of expo-sqlite. A database outlives its connection, like a file.
const files = new Map<string, Promise<Database>>()

async function create(): Promise<Database> {
  const { Database } = await require('sql.js')()
  return new Database()
}

const prepare = (statement: Statement) => ({
  async executeAsync(values: SqlValue[]) {
    const rows: object[] = []
    try {
      statement.bind(values)
      while (statement.step()) rows.push(statement.getAsObject())
    } finally {
      // Also runs after a failed step, so that the statement can be executed again with other
      // values.
      statement.reset()
    }
    return { getAllAsync: async () => rows }
  },
  finalizeAsync: async () => void statement.free()
})

export async function openDatabaseAsync(name: string) {
  // Stores the promise before awaiting it, so simultaneous calls with one name share one database.
  if (!files.has(name)) files.set(name, create())
  const database = await files.get(name)!
  return {
    execAsync: async (script: string) => void database.exec(script),
    prepareAsync: async (statement: string) => prepare(database.prepare(statement))
  }
}
