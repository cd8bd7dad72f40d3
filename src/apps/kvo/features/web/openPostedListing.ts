import { path } from '@core/network/path'
import type { ManagedListing } from '@service/bff/ManagedListing'
import { bffUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { LIST } from '../../base/constants/screenNames'
import { NetworkService } from '../../base/network/NetworkService'
import { openURL } from '../../kit/links/openURL'
import root from '../../stores/AppStore'

export async function getUpdatedListingAfterPosting(id: string | number, locale: string): Promise<ManagedListing> {
  try {
    const data = { region: COUNTRY, locale }
    return await NetworkService.get<ManagedListing>(path`/listingManagement/${id}`, { data }, {}, bffUrl(locale))
  } catch {
    throw new Error('listing is not found')
  }
}

/** Shows the agent's listings of the status that the new one has. */
export function handleListingActivationFlow({ statusCode }: Pick<ManagedListing, 'statusCode'>): void {
  root.listingManagementWebview.setListingFilters({ listingStatus: statusCode })
  openURL(LIST, { queryParams: { status_code: statusCode } })
}

export async function openPostedListing(id: string | number, status = 'ACT', locale: string): Promise<void> {
  const listing = await getUpdatedListingAfterPosting(id, locale).catch(() => ({ statusCode: status }))
  handleListingActivationFlow(listing as ManagedListing)
}
