import { path } from '@core/network/path'
import type { ManagedListing } from '@service/bff/ManagedListing'
import { bffUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NetworkService } from '../../base/network/NetworkService'

/** One listing of the agent, as their list of listings knows it. */
export const fetchManagedListing = (id: string | number, locale: string) =>
  NetworkService.get<ManagedListing>(
    path`/listingManagement/${id}`,
    { data: { region: COUNTRY, locale } },
    {},
    bffUrl(locale)
  )
