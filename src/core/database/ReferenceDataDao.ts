import { singleton } from '@core/container/container'
import type { Writer } from './entity'
import { NonPersistentDatabase } from './NonPersistentDatabase'
import { ReferenceDataEntity } from './ReferenceDataEntity'
import type { Table } from './Table'

/** Stores reference data: the codes and names of the options for a listing's fields. */
@singleton(NonPersistentDatabase)
export class ReferenceDataDao {
  private readonly values: Table<ReferenceDataEntity>

  constructor(private database: NonPersistentDatabase) {
    this.values = database.table(ReferenceDataEntity)
  }

  get(types: string[]): Promise<ReferenceDataEntity[]> {
    return this.values.fetch({ type: types })
  }

  inserts(...writers: Writer<ReferenceDataEntity>[]): Promise<void> {
    return this.database.write(write => write.createAll(ReferenceDataEntity, writers))
  }

  clear(): Promise<void> {
    return this.database.write(write => write.clear(ReferenceDataEntity))
  }

  async hasRecords(): Promise<boolean> {
    return (await this.values.count()) > 0
  }
}
