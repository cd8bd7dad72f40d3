import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import { preferredNameOf, type RegisteredAgent } from '@service/agent-verifier/CeaApi'
import { FormerAnswers } from './FormerAnswers'

@singleton(ListingDao, FormerAnswers)
export class ListingListerRepository {
  constructor(
    private drafts: ListingDao,
    private former: FormerAnswers
  ) {}

  updateListerLicense(draftId: string, license?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      this.former.change(draft, ['listerLicense'], { listerLicense: license }, ['listerType'])
      draft.pendingFetchLicense = Boolean(license)
    })
  }

  /**
   * `entry` is the licence in the register. Also sets the lister's name from there, unless `isNameKept` is true and
   * there is a name. Does nothing if the agent has entered another number meanwhile.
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
      if (entry && !(isNameKept && draft.listerName)) draft.listerName = preferredNameOf(entry.salesperson_name)
    })
  }
}
