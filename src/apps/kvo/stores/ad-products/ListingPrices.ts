import type { Refusal } from '@core/payments/faults'
import type { Outcome } from '@core/payments/SinglePayments'
import type { PricingInfo } from '@service/bff/ManagedListing'
import { makeAutoObservable } from 'mobx'
import { adProductsUrl, agentListingUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NOOP } from '../../base/constants/common'
import { NetworkService } from '../../base/network/NetworkService'
import { discardResponses, runRequest } from '../../base/network/runRequest'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'
import { type PaidResponse, type Payments, refusalOfListing } from '../credits/Payments'
import type { ExpectedStores } from '../Stores'
import { getProductsOfListing } from './productsOfListing'

type ListingId = number | string

/** Prices of a listing's ad products. See `ManagedListing`. */
export interface ListingPrice {
  listingId: number
  charges: Record<string, number>
  pricingInfo?: Record<string, PricingInfo> | null
  discountEndDates?: Record<string, string> | null
}

interface Activation {
  listingId: ListingId
  productType: string
  charge: number | undefined
  /** Whether to renew the ad product every week. */
  isAuto: boolean
  origin: string
  successCallback?: () => void
  failureCallback?: (refusal: Refusal) => void
}

interface Renewal {
  listingId: ListingId
  productType: string
  actionAdProduct: 'enableAuto' | 'disableAuto'
  origin: string
  failureCallback?: (refusal: Refusal) => void
}

/** Loads the prices of ad products, and books the products. */
export class ListingPrices {
  /** Prices by listing ID. */
  data: Record<string, ListingPrice> = {}
  fetchInfo = { isLoading: false }

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    private readonly payments: Payments,
    private readonly listings: () => ExpectedStores['listings'] | undefined
  ) {
    makeAutoObservable<ListingPrices, 'payments' | 'listings'>(
      this,
      { authStore: false, appStateStore: false, payments: false, listings: false },
      { autoBind: true, deep: false }
    )
  }

  /** Reloads a listing's prices. Resolves to false on failure. */
  prices(listingId: ListingId): Promise<boolean> {
    return runRequest({
      target: [this, 'data', listingId],
      send: () =>
        NetworkService.get<{ result?: ListingPrice[] | null }>(
          `/${COUNTRY}/listingPrices`,
          { data: { listingIds: listingId } },
          null,
          agentListingUrl(this.appStateStore.locale)
        ),
      write: ({ result }) => {
        const price = result?.find(each => String(each.listingId) === String(listingId))
        if (price) this.data = { ...this.data, [listingId]: price }
      },
      log: 'Error while fetching listing prices'
    })
  }

  /**
   * Books an ad product. Resolves to true if it is active, false if it isn't, and undefined if the outcome is unknown.
   * While a call is running, further calls for the same product send nothing and run no callbacks.
   */
  async activateAdProduct(activation: Activation): Promise<Outcome> {
    const {
      listingId,
      productType,
      charge,
      isAuto,
      origin,
      successCallback = NOOP,
      failureCallback = NOOP
    } = activation
    return this.trackLoading(
      this.payments.payForListings<PaidResponse>([listingId], {
        product: productType,
        charge,
        send: () =>
          this.post('/listing/product/activate', { listingId, productType, expectedCredit: charge, isAuto, origin }),
        log: 'Error while activating ad product',
        isDone: async () => {
          const product = await this.fetchProduct(listingId, productType)
          // If the product is active, but with a different renewal setting, an earlier order has activated it.
          return product?.isActive === true && ((product.isAuto === true) === isAuto || 'earlier')
        },
        onSuccess: () => {
          // The reload may be late or fail, so update the listing now. Otherwise, agents could book twice.
          this.listings()?.amendProduct(listingId, productType, { isActive: true, isAuto })
          return successCallback()
        },
        onFailure: refusal => failureCallback(refusal)
      })
    )
  }

  /** Turns the weekly renewal of an ad product on or off. This is free: only the renewals themselves cost credits. */
  async toggleAutoRenewal(renewal: Renewal): Promise<Outcome> {
    const { listingId, productType, actionAdProduct, origin, failureCallback = NOOP } = renewal
    const isAuto = actionAdProduct === 'enableAuto'
    return this.trackLoading(
      this.payments.once<PaidResponse>({
        subjects: [`renewal of ${productType} ${listingId}`],
        send: () =>
          this.post('/listing/product/autoRenewal', { listingId, productType, action: actionAdProduct, origin }),
        refusalOf: refusalOfListing,
        log: 'Error while switching auto renewal',
        isDone: async () => {
          const product = await this.fetchProduct(listingId, productType)
          return product && (product.isAuto === true) === isAuto
        },
        onSuccess: () => this.listings()?.amendProduct(listingId, productType, { isAuto }),
        onFailure: refusal => failureCallback(refusal)
      })
    )
  }

  clear() {
    discardResponses(this)
    this.data = {}
    this.fetchInfo = { isLoading: false }
  }

  private calls = 0

  /** Keeps `isLoading` on until the last call has finished. */
  private async trackLoading<T>(call: Promise<T>): Promise<T> {
    this.changeCallCount(1)
    try {
      return await call
    } finally {
      this.changeCallCount(-1)
    }
  }

  private changeCallCount(change: 1 | -1) {
    this.calls += change
    this.fetchInfo = { isLoading: this.calls > 0 }
  }

  private async fetchProduct(listingId: ListingId, productType: string) {
    const [listing] = await getProductsOfListing(this, listingId)
    return listing?.products?.find(each => each.productType === productType)
  }

  private post(path: string, body: object): Promise<PaidResponse> {
    const data = { ...body, userId: this.authStore.data?.user.agentId }
    return NetworkService.post<PaidResponse>(
      `${path}?region=${COUNTRY}`,
      { data },
      null,
      adProductsUrl(this.appStateStore.locale)
    )
  }
}
