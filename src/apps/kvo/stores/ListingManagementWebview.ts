import type { WebPageHandle } from '@platform/web-pages/WebPageProps'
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
  /** Filters chosen on other screens. They are sent to the web page when it is next open. */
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

  /** Sends the filters from other screens to the web page. If the page is closed, keeps them for later. */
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
