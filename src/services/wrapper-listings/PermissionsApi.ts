import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import type { ListingEditPermissionsKey } from './ListingEditPermissionsKey'
import { wrapperListingsClientId } from './WrapperListingsModule'

export interface ListingPermissions {
  /** Fields that are missing or null here can be edited. */
  permissions: { edit?: Partial<Record<ListingEditPermissionsKey, boolean | null>> | null }
}

@transient(wrapperListingsClientId)
export class PermissionsApi {
  constructor(private client: HttpClient) {}

  getListingPermissions(listingId: number | string): Promise<ListingPermissions> {
    return this.client.get(path`v1/permissions/listings/${listingId}`)
  }
}
