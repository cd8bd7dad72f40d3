import { NOOP } from '../../base/constants/common'
import { ListingStatusCodes, SelectionType } from '../../base/constants/listings'
import type { Sort } from '../../base/constants/sorting'
import type { Filter } from './filters/Filter'
import type { Listing, ListingId } from './Listing'

export interface FetchInfo {
  loading: boolean
  loaded: boolean
  searching: boolean
  hasMoreData: boolean
  /** Whether the list is being loaded from its first page. */
  isFreshRefresh: boolean
  /** Whether the rows on screen are being reloaded silently. */
  isUpdate: boolean
  /** The page being loaded. Between requests, the next page to load. */
  page: number
  error: unknown
  displayedAmount: number
}

export interface Rank {
  rank: number
  total: number
}

/** The agent's selection. With `AllSelect`, the first `limit` listings are selected, except those in `value`. */
export interface Selection {
  type: (typeof SelectionType)[keyof typeof SelectionType]
  value: ListingId[]
  limit: number
  isInitialMessageShown: boolean
}

export const PAGE_SIZE = 20

/** Returns the number of the page to load after this many rows. An incomplete page is loaded again. */
export const nextPage = (rows: number) => Math.floor(rows / PAGE_SIZE) + 1

/** Base query of all list requests. The filters add the status. */
export const DEFAULT_FETCH_PARAMS: Readonly<Record<string, unknown>> = { limit: PAGE_SIZE }

export const nothingSelected = (): Selection => ({
  type: SelectionType.PartialSelect,
  value: [],
  limit: 100,
  isInitialMessageShown: true
})

/** Fields of the listings store that belong to an agent. Signing out restores their initial values. */
export class ListingState {
  /** Number of listings that match the current query on the server. */
  dataTotal = 0
  data: readonly Listing[] = []
  searchData: readonly Listing[] = []
  /** Listings loaded for screens other than the list, by ID. */
  otherListings: Record<string, Listing> = {}

  filters: readonly Filter[] = []
  displayedListingsCode: string = ListingStatusCodes.Active
  sortParam: Sort | null = null
  searchText = ''
  isSearchVisible = false
  fetchParams = DEFAULT_FETCH_PARAMS
  fetchInfo: FetchInfo = {
    loading: false,
    loaded: false,
    searching: false,
    hasMoreData: true,
    isFreshRefresh: false,
    isUpdate: false,
    page: 1,
    error: null,
    displayedAmount: 0
  }
  fetchListingsCancelToken: AbortController | null = null
  totalListingsUnderSelectedStatusCode = 0
  /** Whether the list still has the filters of the deep link that opened it. */
  isNarrowedByLink = false
  isAdvertisementVisible = false

  isMultiselectMode = false
  selected = nothingSelected()
  listingMultiSelectPage = 1

  isPressedOnNotification = false
  isDisplayedListingFromNotification = false
  /** Marketing campaign of the deep link that opened the list, for analytics. */
  currentCampaign: string | undefined = undefined
  notificationHelpMessage: { isVisible: boolean; type: string | null } = { isVisible: false, type: null }
  notificationHelpMessageShowCount: Record<string, number> = {}
  isPriceAlertNotificationOnLMPShown = false
  isPriceAlertNotificationOnBottomSheetShown = false

  /** Ranks by listing ID. */
  listingRankingData: Record<string, Rank & { lastUpdated: number }> = {}
  listingRankingDataV2: { rank: Record<string, Rank>; lastUpdated?: number } = { rank: {} }
  /** Whether the last request for ranks failed. Null until it has finished. */
  listingRankingDataV2Error: boolean | null = null
  listingRankActionRefresh = false
  rankPrediction: Rank | null = null
  listingRankingFetchInfo = { isLoading: true }
  /** When the app started waiting for each listing's rank, by listing ID. Timestamps in ms. */
  currentlyFetchingListingRanks: Record<string, number> = {}
  /** Number of rank requests in progress. */
  rankRequests = 0
  listRankFetchInterval: ReturnType<typeof setInterval> | undefined = undefined
  listingRankImproveImpressionCalled: Record<string, boolean> = {}
  showRankingModal = false

  /** Malaysian listings whose location is no longer valid. */
  lsotAffectedListingIds: readonly number[] = []
  leadsExist = { unread: false, total: false }
  uniqueSearchRecords = 0

  /** Hides the list's open bottom sheet. Set by the component that opens the sheet. */
  hideBottomSheet: () => void = NOOP
  listExpBottomSheetHide = false
}
