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
  /** The list is being read from its start. */
  isFreshRefresh: boolean
  /** What is shown is being read again silently, or is to be. */
  isUpdate: boolean
  /** The one that goes on where the rows end. */
  page: number
  error: unknown
  displayedAmount: number
}

export interface Rank {
  rank: number
  total: number
}

/** What "all" stands for is the first listings, up to the limit; `value` then holds those that are left out. */
export interface Selection {
  type: (typeof SelectionType)[keyof typeof SelectionType]
  value: ListingId[]
  limit: number
  isInitialMessageShown: boolean
}

/** How many listings a page has. */
export const PAGE_SIZE = 20

/** The one that goes on where so many rows end. It is read again where it has a gap. */
export const nextPage = (rows: number) => Math.floor(rows / PAGE_SIZE) + 1

/** What every request for the list begins with; the filters add the status. */
export const DEFAULT_FETCH_PARAMS: Readonly<Record<string, unknown>> = { limit: PAGE_SIZE }

export const nothingSelected = (): Selection => ({
  type: SelectionType.PartialSelect,
  value: [],
  limit: 100,
  isInitialMessageShown: true
})

/** What the store holds of an agent; this is how it starts, and how a sign-out leaves it. */
export class ListingState {
  /** As the service counts the listings of the current query. */
  dataTotal = 0
  data: readonly Listing[] = []
  searchData: readonly Listing[] = []
  /** Read for other screens; not among the rows. */
  listingsAside: Record<string, Listing> = {}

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
  /** A link has chosen what is shown, and the agent has chosen nothing else since. */
  isNarrowedByLink = false
  isAdvertisementVisible = false

  isMultiselectMode = false
  selected = nothingSelected()
  listingMultiSelectPage = 1

  isPressedOnNotification = false
  isDisplayedListingFromNotification = false
  /** Of the link that opened the list. */
  currentCampaign: string | undefined = undefined
  notificationHelpMessage: { isVisible: boolean; type: string | null } = { isVisible: false, type: null }
  notificationHelpMessageShowCount: Record<string, number> = {}
  isPriceAlertNotificationOnLMPShown = false
  isPriceAlertNotificationOnBottomSheetShown = false

  /** By listing. */
  listingRankingData: Record<string, Rank & { lastUpdated: number }> = {}
  listingRankingDataV2: { rank: Record<string, Rank>; lastUpdated?: number } = { rank: {} }
  /** Whether the last request failed; null until it has ended. */
  listingRankingDataV2Error: boolean | null = null
  listingRankActionRefresh = false
  rankPrediction: Rank | null = null
  listingRankingFetchInfo = { isLoading: true }
  /** Since when the ranks of these have been waited for. */
  currentlyFetchingListingRanks: Record<string, number> = {}
  /** Of the rank requests that run. */
  rankRequests = 0
  listRankFetchInterval: ReturnType<typeof setInterval> | undefined = undefined
  listingRankImproveImpressionCalled: Record<string, boolean> = {}
  showRankingModal = false

  /** Listings of Malaysia whose location is no longer valid. */
  lsotAffectedListingIds: readonly number[] = []
  leadsExist = { unread: false, total: false }
  uniqueSearchRecords = 0

  /** Hides the open sheet of the list; whoever opens one puts its own function here. */
  hideBottomSheet: () => void = NOOP
  listExpBottomSheetHide = false
}
