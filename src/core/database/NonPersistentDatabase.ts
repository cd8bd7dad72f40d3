import { openSqlite } from '@platform/openSqlite'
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

/** Makes every table anew. A launch never reads what an earlier one stored. */
function emptyTables(): string {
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
    const engine = await openSqlite(name)
    await execAtomic(engine, emptyTables())
    return engine
  } catch (error) {
    throw new Error(`Database ${name}: ${error instanceof Error ? error.message : error}`, { cause: error })
  }
}

/**
 * The tables of this launch. The first operation sets them up, so that the first screen
 * does not wait for a database that it may not need.
 */
export class NonPersistentDatabase {
  private readonly connection: Connection
  private readonly tables: Map<string, Table<{ readonly id: string }>>
  private readonly changes: Write
  private last: Promise<unknown> = Promise.resolve()
  private isUntouched = true

  constructor(readonly name: string) {
    this.connection = new Connection(() => open(name))
    this.tables = new Map(entities.map(type => [type.table, new Table(type, this.connection)]))
    this.changes = new Write(this.connection, type => this.table(type))
  }

  table<R extends { readonly id: string }>(type: Entity<R>): Table<R> {
    return this.tables.get(type.table) as unknown as Table<R>
  }

  /**
   * Runs one write after the other, each with the database to itself. What an action has stored stays,
   * also when the action fails later. An action must not wait for another write.
   */
  write<T>(action: (write: Write) => Promise<T>): Promise<T> {
    this.isUntouched = false
    return this.enqueue(() => action(this.changes))
  }

  /** Leaves every table empty. Before the first write they are, or will be when they are set up. */
  reset(): Promise<void> {
    return this.enqueue(async () => {
      if (this.isUntouched) return
      await this.connection.exec(emptyTables())
      for (const table of this.tables.values()) table.emptied()
    })
  }

  private enqueue<T>(action: () => Promise<T>): Promise<T> {
    const result = this.last.then(action).finally(() => {
      for (const table of this.tables.values()) table.tell()
    })
    this.last = result.catch(() => undefined)
    return result
  }
}
