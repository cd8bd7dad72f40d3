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
   * Stores whether the lister's licence still has to be verified, and the lister's name from `entry`, the licence's
   * entry in the public register. With `isNameKept`, an existing name stays. Does nothing if the agent has entered
   * another licence meanwhile.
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
