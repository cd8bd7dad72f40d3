import { singleton } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import type { BuildProfile } from '@platform/build/BuildProfile'
import type { Observable } from 'rxjs'
import type { Writer } from './entity'
import type { FieldConfig } from './fieldRules'
import { getFieldsConfig } from './getFieldsConfig'
import { clearOutdatedInsights } from './insightHome'
import { ListingCreationEntity } from './ListingCreationEntity'
import { NonPersistentDatabase } from './NonPersistentDatabase'
import type { Table } from './Table'

/** Stores the drafts of the agent's listings. */
@singleton(NonPersistentDatabase, buildProfileId)
export class ListingDao {
  private readonly drafts: Table<ListingCreationEntity>

  constructor(
    private database: NonPersistentDatabase,
    private profile?: BuildProfile
  ) {
    this.drafts = database.table(ListingCreationEntity)
  }

  /** Updates the draft with this key, or creates a new draft if no key is given. */
  upsertListing(
    key?: string | null,
    writer: Writer<ListingCreationEntity> = () => undefined
  ): Promise<ListingCreationEntity> {
    return this.database.write(async write => {
      if (key) return write.update(ListingCreationEntity, await this.drafts.find(key), clearOutdatedInsights(writer))
      const count = await this.drafts.count()
      return write.create(ListingCreationEntity, draft => {
        draft.id = String(count + 1)
        writer(draft)
      })
    })
  }

  observe(key: string): Observable<ListingCreationEntity> {
    return this.drafts.observe(key)
  }

  get(key: string): Promise<ListingCreationEntity> {
    return this.drafts.find(key)
  }

  /** Keys of all drafts of a listing, newest last. */
  async draftsOf(listingId: number | string): Promise<string[]> {
    const drafts = await this.drafts.fetch({ listingId: [Number(listingId), String(listingId)] })
    return drafts.map(({ id }) => id)
  }

  async getConfig(): Promise<FieldConfig[]> {
    return getFieldsConfig(this.profile)
  }
}
