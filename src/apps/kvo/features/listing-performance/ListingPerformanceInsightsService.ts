import { lastDays } from '@core/dates/days'
import { whenIdle } from '@feature/unified-lpi/graph/whenIdle'
import { runInAction } from 'mobx'
import { agentInsightsUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NetworkService } from '../../base/network/NetworkService'
import { discardResponses, runRequest } from '../../base/network/runRequest'
import type { AppState } from '../../stores/AppState'
import type { Auth } from '../../stores/auth/Auth'
import { observeAll } from '../../stores/observeAll'
import { buildChartData } from './chartData'
import {
  DatePickerCodes,
  initialChartData,
  initialFeedbackRating,
  initialListingPerformanceOverviewResponse,
  initialListingPerformanceUpdatesResponse,
  initialLpiData,
  initialPriceInsightsResponse,
  initialResponseStatus,
  initialStatus,
  type OverviewCards
} from './constants'
import { postFeedback, resumeFeedback, setFeedbackComment, setFeedbackRating } from './feedbackActions'
import { fetchListingPerformanceRules } from './fetchListingPerformanceRules'
import { getDateFromCode } from './lpiDates'
import { fetchSelectedListing, updatePriceOfSelectedListing } from './priceActions'
import type { ListingPerformanceOverview, ListingPerformanceUpdates, PriceInsightsRecord } from './records'
import { CoachmarksService } from './tour/CoachmarksService'

/** Performance in the last 30 days, and in the 30 days before. */
export interface PerformanceComparison {
  now: ListingPerformanceOverview
  before: ListingPerformanceOverview
}

type ResponseStatus = typeof initialResponseStatus
type StatusName = 'listingPerformanceOverviewStatus' | 'listingPerformanceUpdatesStatus' | 'listingPriceInsightsStatus'
type Flag = {
  [K in keyof typeof initialLpiData]: (typeof initialLpiData)[K] extends boolean ? K : never
}[keyof typeof initialLpiData]

const periodDays = 30

/** Performance data of individual listings, and the state of the performance screen. */
export class ListingPerformanceInsightsService {
  /** Comparisons by listing ID. */
  comparisons: Readonly<Record<string, PerformanceComparison>> = {}
  /** Whether the latest comparison failed to load, by listing ID. */
  failed: Readonly<Record<string, boolean>> = {}

  // The fields below belong to the open listing. `setListingId` resets them when another listing is opened.
  data = initialLpiData
  chartData = initialChartData
  listingPerformanceOverviewResponse = initialListingPerformanceOverviewResponse
  listingPerformanceUpdatesResponse = initialListingPerformanceUpdatesResponse
  priceInsightsResponse = initialPriceInsightsResponse
  listingPerformanceOverviewStatus = initialResponseStatus
  listingPerformanceUpdatesStatus = initialResponseStatus
  listingPriceInsightsStatus = initialResponseStatus
  status = initialStatus
  /** New price as the agent types it, with thousands separators. */
  newSellingPrice = ''
  lpiFeedbackRating = initialFeedbackRating
  /** `isSuccess` is true for a few seconds after feedback has been sent. */
  lpiFeedbackRatingStatus = { isSuccess: false }
  /** Changes whenever a listing is opened, so that late responses for the previous one can be ignored. */
  openingToken: object = {}

  /** The listing and period that each response belongs to. */
  private readonly requestKeys = new Map<StatusName, string>()

  readonly coachmarks = new CoachmarksService('listing_performance_tour')

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    /** Reloads a listing in My Listings. */
    readonly reloadListing: (listingId: string) => Promise<unknown>
  ) {
    observeAll(this)
  }

  fetchSelectedListing = fetchSelectedListing.bind(this)
  updatePriceOfSelectedListing = updatePriceOfSelectedListing.bind(this)
  fetchListingPerformanceRules = fetchListingPerformanceRules.bind(this)
  setFeedbackRating = setFeedbackRating.bind(this)
  setFeedbackComment = setFeedbackComment.bind(this)
  postFeedback = postFeedback.bind(this)
  resumeFeedback = resumeFeedback.bind(this)

  get isPerformanceBtnTooltipDismissed(): boolean {
    return this.appStateStore.isPerformanceBtnTooltipDismissed
  }

  /** Opens a listing, unless that listing is already open. */
  setListingId(listingId: string) {
    if (listingId !== this.data.listingId) this.openListing(listingId)
  }

  /** Selects a listing, and clears the previous listing's data. Late responses for that listing are ignored. */
  openListing(listingId: string) {
    const { lastSelectedDateRange } = this.data
    this.resetOpenListing()
    this.data = { ...initialLpiData, lastSelectedDateRange, listingId }
    this.selectLastWeek()
  }

  setSelectedCard(selectedCard: OverviewCards) {
    this.data = { ...this.data, selectedCard }
  }
  setSelectedDateInterval(selectedDateInterval: DatePickerCodes) {
    this.data = { ...this.data, selectedDateInterval }
  }
  setDateRange(startDate?: string, endDate?: string) {
    this.data = { ...this.data, dateRange: { startDate, endDate } }
  }
  setLastSelectedDateRange(startDate?: string, endDate?: string) {
    this.data = { ...this.data, lastSelectedDateRange: { startDate, endDate } }
  }
  setShowDateSelectorModal(isShown: boolean) {
    this.setFlag('showDateSelectorModal', isShown)
  }
  setShowOverviewExplainerModal(isShown: boolean) {
    this.setFlag('showOverviewExplainerModal', isShown)
  }
  setShowAdjustPriceModal(isShown: boolean) {
    this.setFlag('showAdjustPriceModal', isShown)
  }
  setShowConfirmAdjustPriceModal(isShown: boolean) {
    this.setFlag('showConfirmAdjustPriceModal', isShown)
  }
  setShowUpdatingState(isShown: boolean) {
    this.setFlag('showUpdatingState', isShown)
  }
  setShowFeedbackModal(isShown: boolean) {
    this.setFlag('showFeedbackModal', isShown)
  }
  setNewSellingPrice(price: string) {
    this.newSellingPrice = price
  }
  setStatus(status: Partial<typeof initialStatus>) {
    this.status = { ...this.status, ...status }
  }
  setListingPerformanceOverview(overview: ListingPerformanceOverview) {
    this.listingPerformanceOverviewResponse = overview
  }
  setListingPerformanceUpdates(updates: ListingPerformanceUpdates) {
    this.listingPerformanceUpdatesResponse = updates
  }
  setPriceInsightsResponse(insights: PriceInsightsRecord) {
    this.priceInsightsResponse = insights
  }
  setListingPerformanceOverviewStatus(status: Partial<ResponseStatus>) {
    this.mergeStatus('listingPerformanceOverviewStatus', status)
  }
  setListingPerformanceUpdatesStatus(status: Partial<ResponseStatus>) {
    this.mergeStatus('listingPerformanceUpdatesStatus', status)
  }
  setListingPriceInsightsStatus(status: Partial<ResponseStatus>) {
    this.mergeStatus('listingPriceInsightsStatus', status)
  }
  setIsDataAvailable(isDataAvailable: boolean) {
    this.chartData = { ...this.chartData, isDataAvailable }
  }

  /** Loads the listing's impressions, views and leads. `query` contains the period, as `start_date` and `end_date`. */
  async fetchListingPerformanceOverview(query: Record<string, unknown> = {}): Promise<void> {
    await this.load({
      status: 'listingPerformanceOverviewStatus',
      requestKey: JSON.stringify([this.data.listingId, query]),
      send: () => this.requestOverview(this.data.listingId, query),
      write: overview => {
        const trendData = overview.trendData ?? []
        this.setListingPerformanceOverview({ ...overview, trendData, ingestedAt: trendData[0]?.ingestedAt ?? '' })
        this.setIsDataAvailable(trendData.length > 0)
      },
      reset: () => {
        this.listingPerformanceOverviewResponse = initialListingPerformanceOverviewResponse
        this.chartData = initialChartData
      },
      log: 'Error while fetching listing performance overview'
    })
  }

  /** Loads the dates of price changes. `query` contains the period, as `fromDate` and `toDate`. */
  async fetchListingPerformanceUpdates(query: Record<string, unknown> = {}): Promise<void> {
    const { listingId } = this.data
    await this.load({
      status: 'listingPerformanceUpdatesStatus',
      requestKey: JSON.stringify([listingId, query]),
      send: () =>
        this.get<ListingPerformanceUpdates>(
          '/listing-updates',
          { country: COUNTRY, agentId: this.agentId, listingId, ...query },
          'v1'
        ),
      write: response =>
        this.setListingPerformanceUpdates({ ...response, priceUpdateDates: response.priceUpdateDates ?? [] }),
      reset: () => this.setListingPerformanceUpdates(initialListingPerformanceUpdatesResponse),
      log: 'Error while fetching listing updates'
    })
  }

  async fetchPriceInsights({ listingId, includePSFData = false, dateRange = 60 }: PriceInsightsQuery): Promise<void> {
    const query = new URLSearchParams({
      listingId: String(listingId),
      country: COUNTRY,
      dateRange: String(dateRange),
      includePSFData: String(includePSFData)
    })
    await this.load({
      status: 'listingPriceInsightsStatus',
      requestKey: String(query),
      send: () => this.get<PriceInsightsRecord>(`/listing-insights/similar-listings?${query}`, undefined, 'v1'),
      write: response => this.setPriceInsightsResponse({ ...initialPriceInsightsResponse, ...response }),
      reset: () => this.setPriceInsightsResponse(initialPriceInsightsResponse),
      log: 'Error while fetching price insights'
    })
  }

  /** Builds the chart's data once the app is idle, so that touches and animations stay smooth. */
  setChartData() {
    if (!this.chartData.isDataAvailable) return
    whenIdle(() =>
      runInAction(() => {
        const { chartData, data, listingPerformanceOverviewResponse: overview } = this
        // The data is gone if another listing has been opened meanwhile.
        if (!chartData.isDataAvailable) return
        const { priceUpdateDates } = this.listingPerformanceUpdatesResponse
        const series = buildChartData(data.selectedCard, overview, data.dateRange, priceUpdateDates)
        this.chartData = { ...series, isDataAvailable: true }
      })
    )
  }

  resetListingPerformanceData() {
    this.setIsDataAvailable(false)
    this.listingPerformanceOverviewResponse = initialListingPerformanceOverviewResponse
    this.listingPerformanceUpdatesResponse = initialListingPerformanceUpdatesResponse
    this.priceInsightsResponse = initialPriceInsightsResponse
    this.selectLastWeek()
  }

  async fetchComparison(listingId: number): Promise<void> {
    const setFailed = (hasFailed: boolean) => {
      this.failed = { ...this.failed, [listingId]: hasFailed }
    }
    await runRequest({
      target: [this, 'comparisons', listingId],
      send: () => Promise.all([this.getOverview(listingId, 0), this.getOverview(listingId, periodDays)]),
      write: ([now, before]) => {
        this.comparisons = { ...this.comparisons, [listingId]: { now, before } }
        setFailed(false)
      },
      writeFailure: () => setFailed(true),
      log: 'Error while fetching listing performance overview'
    })
  }

  clear() {
    discardResponses(this)
    this.comparisons = {}
    this.failed = {}
    this.resetOpenListing()
    this.data = initialLpiData
  }

  get agentId(): number | string | undefined {
    return this.authStore.data?.user.agentId
  }

  private resetOpenListing() {
    for (const name of statusNames) discardResponses(this, name)
    this.openingToken = {}
    this.chartData = initialChartData
    this.listingPerformanceOverviewResponse = initialListingPerformanceOverviewResponse
    this.listingPerformanceUpdatesResponse = initialListingPerformanceUpdatesResponse
    this.priceInsightsResponse = initialPriceInsightsResponse
    for (const name of statusNames) this[name] = initialResponseStatus
    this.status = initialStatus
    this.newSellingPrice = ''
    this.lpiFeedbackRating = initialFeedbackRating
    this.lpiFeedbackRatingStatus = { isSuccess: false }
  }

  private selectLastWeek() {
    const week = DatePickerCodes.Past7Days
    this.setSelectedDateInterval(week)
    this.setDateRange(getDateFromCode(week), getDateFromCode(week, false))
  }

  private setFlag(name: Flag, isShown: boolean) {
    this.data = { ...this.data, [name]: isShown }
  }

  private mergeStatus(name: StatusName, status: Partial<ResponseStatus>) {
    this[name] = { ...this[name], ...status }
  }

  private async load<T>({ status, requestKey, write, reset, ...request }: LoadOptions<T>) {
    // Don't show data of another listing or period.
    if (this.requestKeys.get(status) !== requestKey) runInAction(reset)
    this.requestKeys.set(status, requestKey)
    await runRequest({
      ...request,
      target: [this, status],
      write: response => {
        write(response)
        this.mergeStatus(status, { isSuccess: true })
      },
      writeFailure: error => {
        reset()
        this.mergeStatus(status, { error })
      },
      loading: isLoading =>
        this.mergeStatus(status, isLoading ? { ...initialResponseStatus, isLoading } : { isLoading })
    })
  }

  /** Loads the overview of the 30 days that ended `daysAgo` days ago. */
  private getOverview(listingId: number, daysAgo: number): Promise<ListingPerformanceOverview> {
    const days = lastDays(daysAgo + periodDays)
    return this.requestOverview(listingId, { start_date: days[0], end_date: days[periodDays - 1] })
  }

  private async requestOverview(listingId: number | string, days: Record<string, unknown>) {
    const { overview } = await this.get<{ overview: ListingPerformanceOverview }>(
      '/listing-performance/overview',
      {
        region: COUNTRY,
        locale: this.appStateStore.locale,
        listing_id: listingId,
        agent_id: this.agentId,
        include_timeseries: true,
        include_listing_boost_package: true,
        ...days
      },
      'v2'
    )
    return overview
  }

  private get<T>(path: string, query: object | undefined, version: string): Promise<T> {
    return NetworkService.get<T>(path, { data: query }, null, agentInsightsUrl(this.appStateStore.locale), version)
  }
}

const statusNames: StatusName[] = [
  'listingPerformanceOverviewStatus',
  'listingPerformanceUpdatesStatus',
  'listingPriceInsightsStatus'
]

interface LoadOptions<T> {
  status: StatusName
  /** Identifies the requested listing and period. */
  requestKey: string
  send: () => Promise<T>
  write: (response: T) => void
  /** Clears the response. */
  reset: () => void
  log: string
}

interface PriceInsightsQuery {
  listingId: number | string
  includePSFData?: boolean
  /** In days. */
  dateRange?: number
}
