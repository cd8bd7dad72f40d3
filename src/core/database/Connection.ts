import type { SqliteEngine, SqlRow, SqlValue } from '@platform/storage/SqliteEngine'

export interface Statement {
  sql: string
  values: SqlValue[]
}

/**
 * Runs database calls one at a time, so that none of them reads a half-written batch. The first call opens the
 * database; if that fails, the next call tries again.
 */
export class Connection {
  private queue: Promise<unknown> = Promise.resolve()
  private engine: Promise<SqliteEngine> | undefined
  private startedCalls = 0
  private finishedCalls = 0

  constructor(private readonly open: () => Promise<SqliteEngine>) {}

  all(sql: string, values: SqlValue[]): Promise<SqlRow[]> {
    return this.enqueue(engine => engine.all(sql, values))
  }

  /** Runs all statements, or none if one of them fails. */
  run(statements: Statement[]): Promise<void> {
    const [single] = statements
    if (single && statements.length === 1) return this.enqueue(engine => engine.run(single.sql, single.values))
    return this.enqueue(engine =>
      atomic(engine, async () => {
        await engine.exec('BEGIN')
        for (const { sql, values } of statements) await engine.run(sql, values)
        await engine.exec('COMMIT')
      })
    )
  }

  exec(script: string): Promise<void> {
    return this.enqueue(engine => execAtomic(engine, script))
  }

  /**
   * Returns how many database calls have finished, or undefined while one is running. Used to detect writes that are
   * stuck.
   */
  callsSoFar(): number | undefined {
    return this.startedCalls === this.finishedCalls ? this.finishedCalls : undefined
  }

  private enqueue<T>(call: (engine: SqliteEngine) => Promise<T>): Promise<T> {
    this.startedCalls += 1
    const result = this.queue
      .then(() => this.openOnce())
      .then(call)
      .finally(() => {
        this.finishedCalls += 1
      })
    this.queue = result.catch(() => undefined)
    return result
  }

  private openOnce(): Promise<SqliteEngine> {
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
