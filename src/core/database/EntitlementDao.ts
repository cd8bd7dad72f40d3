import { singleton } from '@core/container/container'
import type { Observable } from 'rxjs'
import { EntitlementEntity } from './EntitlementEntity'
import type { Writer } from './entity'
import { NonPersistentDatabase } from './NonPersistentDatabase'
import type { Table } from './Table'

/** Stores what each user's subscription package includes. */
@singleton(NonPersistentDatabase)
export class EntitlementDao {
  private readonly entitlements: Table<EntitlementEntity>

  constructor(private database: NonPersistentDatabase) {
    this.entitlements = database.table(EntitlementEntity)
  }

  upsert(userId: number, writer: Writer<EntitlementEntity>): Promise<EntitlementEntity> {
    return this.database.write(async write => {
      const stored = await this.entitlements.get(String(userId))
      if (stored) return write.update(EntitlementEntity, stored, writer)
      return write.create(EntitlementEntity, entitlement => {
        entitlement.id = String(userId)
        entitlement.userId = userId
        writer(entitlement)
      })
    })
  }

  observe(userId: number): Observable<EntitlementEntity> {
    return this.entitlements.observe(String(userId))
  }

  observeCount(userId: number): Observable<number> {
    return this.entitlements.observeCount({ userId })
  }

  /** Resolves to undefined if the user has no stored entitlements, or if they can't be read. */
  get(userId: number): Promise<EntitlementEntity | undefined> {
    return this.entitlements.get(String(userId)).catch(() => undefined)
  }
}
