import { path } from '@core/network/path'
import type { AccountManager } from '@service/billing-selfserve/BillingSelfserveApi'
import { selfServeUrl } from '../base/addresses/serviceUrls'
import { Marketplaces } from '../base/constants/brands'
import { COUNTRY } from '../base/constants/build'
import { NetworkService } from '../base/network/NetworkService'

/** Loads an agent's account manager. `umstid` is the agent's ID in the billing service. */
export const requestAccountManager = (locale: string, umstid: string | undefined) =>
  NetworkService.get<AccountManager>(
    path`/account-manager/${String(umstid)}`,
    { data: { businessEntity: Marketplaces.Kvo, country: COUNTRY, renewal: false } },
    { headers: { 'Content-Type': 'application/json' } },
    selfServeUrl(locale)
  )
