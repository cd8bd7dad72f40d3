import type { WebPageHandle } from '@platform/WebPageProps'
import { makeAutoObservable } from 'mobx'
import type { AppState } from './AppState'
import type { Features } from './Features'

interface ListingFilters {
  listingStatus: string | null
  listingId?: string | null
  productType?: string | null
}

/** Data for the web page that can replace the app's own list of listings. */
export class ListingManagementWebview {
  /** Filters chosen on other screens. The page gets them when it is next open. */
  listingStatus: string | null = null
  listingId: string | null = null
  productType: string | null = null

  constructor(
    readonly appStateStore: AppState,
    readonly featuresStore: Features
  ) {
    makeAutoObservable(this, { appStateStore: false, featuresStore: false }, { autoBind: true })
  }

  get isLMWebviewEnabled(): boolean {
    return this.featuresStore.data?.['listing-management-v3-app'] === true
  }

  get isShowOnboardingTooltip(): boolean {
    return !this.appStateStore.hasListingsOnboardingTooltipShown && this.isLMWebviewEnabled
  }

  get isShowRedDot(): boolean {
    return !this.appStateStore.hasListingsRedDotShown && this.isLMWebviewEnabled
  }

  setHasListingsOnboardingTooltipShown(isShown: boolean) {
    this.appStateStore.hasListingsOnboardingTooltipShown = isShown
  }

  setHasListingsRedDotShown(isShown: boolean) {
    this.appStateStore.hasListingsRedDotShown = isShown
  }

  setListingFilters({ listingStatus, listingId = null, productType = null }: ListingFilters) {
    Object.assign(this, { listingStatus, listingId, productType })
  }

  /** Sends the filters to the page. Without a status, or without the page, they are kept for later. */
  dispatchUpdateListingsFilters(page: { readonly current: Pick<WebPageHandle, 'send'> | null }) {
    const { listingStatus, listingId, productType } = this
    if (!listingStatus || !page.current) return
    page.current.send('handleWebviewMessage', {
      action: 'updateListingsFilters',
      metadata: { listingStatus, productType: productType ?? '', freeText: listingId ?? '' }
    })
    this.clear()
  }

  clear() {
    this.setListingFilters({ listingStatus: null })
  }
}
