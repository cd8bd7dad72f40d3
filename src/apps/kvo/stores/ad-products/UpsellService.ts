import type { ProductEligibility } from '@service/bff/BffApi'
import { makeAutoObservable, observable } from 'mobx'
import { bffUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { ask, forget } from '../../base/network/ask'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'

/** What agents are offered for a listing that they have just posted. */
export class UpsellService {
  /** Of the listing that was asked about last. */
  productInfo: ProductEligibility[] = []

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(
      this,
      { authStore: false, appStateStore: false, productInfo: observable.ref },
      { autoBind: true }
    )
  }

  async fetchProductEligibility(listingId: string): Promise<void> {
    const { locale } = this.appStateStore
    const agentId = this.authStore.data?.user.agentId
    await ask({
      place: [this, 'productInfo'],
      send: () =>
        NetworkService.get<ProductEligibility[]>(
          '/products',
          { data: { agent_id: agentId, listing_id: listingId, region: COUNTRY, locale } },
          null,
          bffUrl(locale)
        ),
      write: products => {
        this.productInfo = products
      },
      log: 'Error on fetchProductEligibility'
    })
  }

  clear() {
    forget(this)
    this.productInfo = []
  }
}
