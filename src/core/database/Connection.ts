import type { SqliteEngine, SqlRow, SqlValue } from '@platform/SqliteEngine'

export interface Statement {
  sql: string
  values: SqlValue[]
}

/**
 * Runs one call after the other, so that nobody reads a batch that is half stored.
 * The first call opens the database; when that fails, the next one tries again.
 */
export class Connection {
  private last: Promise<unknown> = Promise.resolve()
  private engine: Promise<SqliteEngine> | undefined
  private begun = 0
  private ended = 0

  constructor(private readonly open: () => Promise<SqliteEngine>) {}

  all(sql: string, values: SqlValue[]): Promise<SqlRow[]> {
    return this.next(engine => engine.all(sql, values))
  }

  /** Stores all of the changes or none. */
  run(statements: Statement[]): Promise<void> {
    const [only] = statements
    if (only && statements.length === 1) return this.next(engine => engine.run(only.sql, only.values))
    return this.next(engine =>
      atomic(engine, async () => {
        await engine.exec('BEGIN')
        for (const { sql, values } of statements) await engine.run(sql, values)
        await engine.exec('COMMIT')
      })
    )
  }

  exec(script: string): Promise<void> {
    return this.next(engine => execAtomic(engine, script))
  }

  /** How many calls there were so far, or undefined while one is under way. */
  callsSoFar(): number | undefined {
    return this.begun === this.ended ? this.ended : undefined
  }

  private next<T>(call: (engine: SqliteEngine) => Promise<T>): Promise<T> {
    this.begun += 1
    const result = this.last
      .then(() => this.opened())
      .then(call)
      .finally(() => {
        this.ended += 1
      })
    this.last = result.catch(() => undefined)
    return result
  }

  private opened(): Promise<SqliteEngine> {
    this.engine ??= this.open().catch(error => {
      this.engine = undefined
      throw error
    })
    return this.engine
  }
}

export const execAtomic = (engine: SqliteEngine, script: string) =>
  atomic(engine, () => engine.exec(`BEGIN; ${script}; COMMIT`))

async function atomic(engine: SqliteEngine, changes: () => Promise<void>) {
  try {
    await changes()
  } catch (error) {
    await engine.exec('ROLLBACK').catch(() => undefined)
    throw error
  }
}
