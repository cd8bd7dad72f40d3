import { singleton } from '@core/container/container'
import type { Observable } from 'rxjs'
import type { Writer } from './entity'
import { FeaturesEntity } from './FeaturesEntity'
import { NonPersistentDatabase } from './NonPersistentDatabase'
import type { Table } from './Table'

/** Stores each user's feature flags. */
@singleton(NonPersistentDatabase)
export class FeaturesDao {
  private readonly features: Table<FeaturesEntity>

  constructor(private database: NonPersistentDatabase) {
    this.features = database.table(FeaturesEntity)
  }

  upsert(key: string, writer: Writer<FeaturesEntity>): Promise<FeaturesEntity> {
    return this.database.write(async write => {
      const stored = await this.features.get(key)
      return stored ? write.update(FeaturesEntity, stored, writer) : write.create(FeaturesEntity, writer)
    })
  }

  observe(key: string): Observable<FeaturesEntity> {
    return this.features.observe(key)
  }

  observeCount(key: string): Observable<number> {
    return this.features.observeCount({ id: key })
  }

  /** Resolves to undefined if the user has no stored features, or if they can't be read. */
  get(key: string): Promise<FeaturesEntity | undefined> {
    return this.features.get(key).catch(() => undefined)
  }

  delete(key: string): Promise<void> {
    return this.database.write(async write => write.remove(FeaturesEntity, await this.features.find(key)))
  }
}
