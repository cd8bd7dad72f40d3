import { openSqlite } from '@platform/storage/openSqlite'
import { AgentProfileEntity } from './AgentProfileEntity'
import { Connection, execAtomic } from './Connection'
import { EntitlementEntity } from './EntitlementEntity'
import type { Entity } from './entity'
import { FeaturesEntity } from './FeaturesEntity'
import { ListingCreationEntity } from './ListingCreationEntity'
import { ListingRuleEntity } from './ListingRuleEntity'
import { PropertyTypeEntity } from './PropertyTypeEntity'
import { ReferenceDataEntity } from './ReferenceDataEntity'
import { Table } from './Table'
import { UserEntity } from './UserEntity'
import { Write } from './Write'

const entities: readonly Entity[] = [
  ListingCreationEntity,
  PropertyTypeEntity,
  ReferenceDataEntity,
  UserEntity,
  ListingRuleEntity,
  FeaturesEntity,
  EntitlementEntity,
  AgentProfileEntity
]

/** Returns SQL that drops and recreates all tables, since no data from an earlier launch is needed. */
function recreateTablesSql(): string {
  const statements = entities.flatMap(({ table, columns }) => {
    const [id, ...others] = columns.values()
    const declared = others.map(({ name, type }) => `, "${name}" ${type}`).join('')
    return [
      `DROP TABLE IF EXISTS "${table}"`,
      `CREATE TABLE "${table}" ("${id!.name}" TEXT PRIMARY KEY NOT NULL${declared})`,
      ...others
        .filter(column => column.indexed)
        .map(({ name }) => `CREATE INDEX "${table}_${name}" ON "${table}" ("${name}")`)
    ]
  })
  return statements.join(';\n')
}

async function open(name: string) {
  try {
    const engine = await openSqlite()
    await execAtomic(engine, recreateTablesSql())
    return engine
  } catch (error) {
    throw new Error(`Database ${name}: ${error instanceof Error ? error.message : error}`, { cause: error })
  }
}

export class StuckWriteError extends Error {
  override name = 'StuckWriteError'

  constructor() {
    super(
      'A write is waiting for something other than the database, most likely for another write that has to wait for it'
    )
  }
}

/** Timeout in ms for a write that makes no database calls while another write is waiting. */
const stuckTimeout = 1000

/**
 * The app's database, which is emptied at every launch. The first operation creates the tables, so that the first
 * screen doesn't wait for a database that it may not need.
 */
export class NonPersistentDatabase {
  private readonly connection: Connection
  private readonly tables: Map<string, Table<{ readonly id: string }>>
  private queue: Promise<unknown> = Promise.resolve()
  /** Called when another write starts waiting for the running one. */
  private onWaitingWrite: (() => void) | undefined
  private hasNoWrites = true

  constructor(readonly name: string) {
    this.connection = new Connection(() => open(name))
    this.tables = new Map(entities.map(type => [type.table, new Table(type, this.connection)]))
  }

  table<R extends { readonly id: string }>(type: Entity<R>): Table<R> {
    return this.tables.get(type.table) as unknown as Table<R>
  }

  /**
   * Runs writes one at a time. Changes stay stored even if the action fails later. Only await database calls in an
   * action: awaiting another write would be a deadlock, so the action then fails with a `StuckWriteError`.
   */
  write<T>(action: (write: Write) => Promise<T>): Promise<T> {
    this.hasNoWrites = false
    return this.enqueue(() => this.runWrite(action))
  }

  /** Empties all tables. Does nothing before the first write, when the tables are empty or don't exist yet. */
  reset(): Promise<void> {
    return this.enqueue(async () => {
      if (this.hasNoWrites) return
      await this.connection.exec(recreateTablesSql())
      for (const table of this.tables.values()) table.markCleared()
    })
  }

  private async runWrite<T>(action: (write: Write) => Promise<T>): Promise<T> {
    let timer: ReturnType<typeof setInterval> | undefined
    let isStuck = false
    const stuck = new Promise<never>((_, reject) => {
      this.onWaitingWrite = () => {
        let calls = this.connection.callsSoFar()
        timer ??= setInterval(() => {
          const before = calls
          calls = this.connection.callsSoFar()
          if (calls === undefined || calls !== before) return
          isStuck = true
          reject(new StuckWriteError())
        }, stuckTimeout)
      }
    })
    const write = new Write(
      async statements => {
        if (isStuck) throw new StuckWriteError()
        await this.connection.run(statements)
      },
      type => this.table(type)
    )
    try {
      return await Promise.race([action(write), stuck])
    } finally {
      clearInterval(timer)
      this.onWaitingWrite = undefined
    }
  }

  private enqueue<T>(action: () => Promise<T>): Promise<T> {
    this.onWaitingWrite?.()
    const result = this.queue.then(action).finally(() => {
      for (const table of this.tables.values()) table.notifyObservers()
    })
    this.queue = result.catch(() => undefined)
    return result
  }
}
