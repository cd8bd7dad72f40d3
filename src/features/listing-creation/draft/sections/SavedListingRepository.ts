import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import { ListingsApi } from '@service/wrapper-listings/ListingsApi'
import { PermissionsApi } from '@service/wrapper-listings/PermissionsApi'
import { named } from '../ApiFailureError'

/** The draft as the server knows it: opened from there, and sent there. */
@singleton(ListingDao, ListingsApi, PermissionsApi)
export class SavedListingRepository {
  constructor(
    private drafts: ListingDao,
    private listings: ListingsApi,
    private permissions: PermissionsApi
  ) {}

  /** Starts a draft: a blank one, or that of a listing on the server. `categories` are those that the agent may list. */
  async prepareListing(listingId?: number | null, categories?: string | null): Promise<ListingCreationEntity> {
    if (!listingId) {
      return this.drafts.upsertListing(null, draft => {
        // Without a choice there is nothing to ask.
        if (categories && !categories.includes(',')) draft.projectCategoryTypeCode = categories
      })
    }
    const [listing, { permissions }] = await Promise.all([
      named('Listing', this.listings.getListing(listingId)),
      named('Permissions', this.permissions.getListingPermissions(listingId))
    ])
    return this.drafts.upsertListing(null, draft => {
      draft.listingId = listing.id
      draft.listingVersion = listing.version
      draft.statusCode = listing.statusCode
      draft.postedOnBrands = listing.postedOnBrands
      draft.listingEditPermissions = permissions.edit
    })
  }
}
