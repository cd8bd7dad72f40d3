import type { ListingProduct } from '@service/bff/ManagedListing'
import { makeAutoObservable } from 'mobx'
import { NOOP } from '../../base/constants/common'
import type { RequestError, ServiceResponse } from '../../base/network/RequestError'
import { discardResponses, runRequest } from '../../base/network/runRequest'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'
import { getProductsOfListing, type ProductsOfListing } from './productsOfListing'

interface FetchInfo {
  isLoading: boolean
  /** Parts of the screen that are loading. Empty while the whole screen is loading. */
  loadingContent: readonly string[]
  error: unknown
}

/** In `loadingContent`, marks the weekly renewal switch as loading. */
const switchButton = 'switch-button'

const initialFetchInfo: FetchInfo = { isLoading: false, loadingContent: [], error: null }

/** Reloads an ad product of a listing after the agent has booked it, or turned its renewal on or off. */
export class AdProductDetails {
  data: Partial<ListingProduct> = {}
  fetchInfo = initialFetchInfo

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(this, { authStore: false, appStateStore: false }, { autoBind: true, deep: false })
  }

  get isFetchNew(): boolean {
    const { isLoading, loadingContent } = this.fetchInfo
    return isLoading && loadingContent.length === 0
  }

  get isLoadingSwitchButton(): boolean {
    const { isLoading, loadingContent } = this.fetchInfo
    return isLoading && loadingContent.includes(switchButton)
  }

  /** Loads the ad product. Resolves to the response if that is an error, and otherwise to undefined. */
  async fetchAdProductDetail(
    listingId: number | string,
    productType: string,
    onSuccess: () => unknown = NOOP,
    onFailure: () => unknown = NOOP
  ): Promise<ServiceResponse | undefined> {
    let response: ServiceResponse | undefined
    await runRequest({
      target: [this, 'data'],
      send: () => getProductsOfListing(this, listingId),
      write: listings => {
        if (Array.isArray(listings)) this.storeProduct(listings, listingId, productType)
        this.endLoading(null, switchButton)
      },
      writeFailure: error => this.endLoading(error, switchButton),
      loading: isLoading => isLoading && this.startLoading(switchButton),
      log: 'Error while fetching ad product details',
      onSuccess: () => onSuccess(),
      onFailure: error => {
        response = (error as Partial<RequestError> | undefined)?.response
        return onFailure()
      }
    })
    return response
  }

  startLoading(content?: string) {
    const others = this.fetchInfo.loadingContent.filter(each => each !== content)
    this.fetchInfo = { isLoading: true, loadingContent: content ? [...others, content] : others, error: null }
  }

  endLoading(error: unknown = null, content?: string) {
    const loadingContent = this.fetchInfo.loadingContent.filter(each => each !== content)
    this.fetchInfo = { isLoading: false, loadingContent, error }
  }

  clear() {
    discardResponses(this)
    this.data = {}
    this.fetchInfo = initialFetchInfo
  }

  private storeProduct(listings: ProductsOfListing[], listingId: number | string, productType: string) {
    const listing = listings.find(each => String(each.listingId) === String(listingId))
    if (!listing) throw new Error(`There are no ad products of listing ${listingId} in the response`)
    if (!Array.isArray(listing.products)) return
    this.data = listing.products.find(each => each.productType === productType) ?? {}
  }
}
