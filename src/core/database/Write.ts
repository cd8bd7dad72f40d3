import type { SqlValue } from '@platform/storage/SqliteEngine'
import type { Statement } from './Connection'
import { type Entity, edit, type Writer } from './entity'
import type { Table } from './Table'

type AnyRecord = { readonly id: string }

// Counter for generated keys. It can restart at every launch, because the tables are empty then. The prefix keeps
// generated keys apart from real IDs.
let keys = 0
const newKey = () => `row-${++keys}`

/** New rows are stored in batches, since every statement on a phone is a call to another thread. */
const rowsPerStatement = 100

/** Changes to the database. Each method runs in a transaction. */
export class Write {
  constructor(
    private readonly run: (statements: Statement[]) => Promise<void>,
    private readonly table: <R extends AnyRecord>(type: Entity<R>) => Table<R>
  ) {}

  /** Creates a record. The writer sets its fields and, optionally, its key. By default, the key is generated. */
  async create<R extends AnyRecord>(type: Entity<R>, writer: Writer<R>): Promise<R> {
    const [record] = await this.insert(type, [writer])
    this.table(type).markChanged(record!.id, record)
    return record!
  }

  async createAll<R extends AnyRecord>(type: Entity<R>, writers: Writer<R>[]): Promise<void> {
    if (writers.length === 0) return
    await this.insert(type, writers)
    this.table(type).markGrown()
  }

  async update<R extends AnyRecord>(type: Entity<R>, stored: R, writer: Writer<R>): Promise<R> {
    const { record, stored: values } = edit(type, stored, writer)
    if (values.size === 0) return stored
    const sets = [...values.keys()].map(name => `"${name}" = ?`).join(', ')
    await this.run([
      { sql: `UPDATE "${type.table}" SET ${sets} WHERE "id" = ?`, values: [...values.values(), record.id] }
    ])
    this.table(type).markChanged(record.id, record)
    return record
  }

  async remove<R extends AnyRecord>(type: Entity<R>, { id }: R): Promise<void> {
    await this.run([{ sql: `DELETE FROM "${type.table}" WHERE "id" = ?`, values: [id] }])
    this.table(type).markChanged(id, undefined)
  }

  async clear<R extends AnyRecord>(type: Entity<R>): Promise<void> {
    await this.run([{ sql: `DELETE FROM "${type.table}"`, values: [] }])
    this.table(type).markCleared()
  }

  private async insert<R extends AnyRecord>(type: Entity<R>, writers: Writer<R>[]): Promise<R[]> {
    const columns = [...type.columns.values()]
    const names = columns.map(({ name }) => `"${name}"`).join(', ')
    const row = `(${columns.map(() => '?').join(', ')})`
    const records: R[] = []
    const rows = writers.map(writer => {
      const { record, stored } = edit(type, type.blank, writer)
      const id = record.id || newKey()
      records.push({ ...record, id })
      return columns.map(column => (column.name === 'id' ? id : (stored.get(column.name) ?? column.toSql(undefined))))
    })

    const statements: Statement[] = []
    for (let start = 0; start < rows.length; start += rowsPerStatement) {
      const batch = rows.slice(start, start + rowsPerStatement)
      statements.push({
        sql: `INSERT INTO "${type.table}" (${names}) VALUES ${batch.map(() => row).join(', ')}`,
        values: batch.flat() as SqlValue[]
      })
    }
    await this.run(statements)
    return records
  }
}
