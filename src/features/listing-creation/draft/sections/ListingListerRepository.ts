import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import type { RegisteredAgent } from '@service/agent-verifier/CeaApi'

@singleton(ListingDao)
export class ListingListerRepository {
  constructor(private drafts: ListingDao) {}

  updateListerLicense(draftId: string, license?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      draft.listerLicense = license
      draft.pendingFetchLicense = Boolean(license)
    })
  }

  /**
   * With the register's entry, which also names the lister, unless the agent's own name is kept. It says nothing of a
   * number entered since.
   */
  updatePendingFetchLicense(
    draftId: string,
    isPending: boolean,
    entry?: RegisteredAgent,
    isNameKept = false
  ): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      if (entry && entry.registration_no !== draft.listerLicense) return
      draft.pendingFetchLicense = isPending
      if (entry && !(isNameKept && draft.listerName)) draft.listerName = entry.salesperson_name
    })
  }
}
