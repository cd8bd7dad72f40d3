import { dayjs } from '@core/dates/dayjs'
import { makeAutoObservable, observable } from 'mobx'
import { agentInsightsUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { ask, forget } from '../../base/network/ask'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../../stores/AppState'
import type { Auth } from '../../stores/auth/Auth'
import type { ListingPerformanceOverview } from './ListingPerformanceOverview'

/** The last 30 days beside the 30 before. */
export interface PerformanceComparison {
  now: ListingPerformanceOverview
  before: ListingPerformanceOverview
}

const period = 30

/** How single listings perform. */
export class ListingPerformanceInsightsService {
  /** By listing. */
  comparisons: Readonly<Record<string, PerformanceComparison>> = {}
  /** The listings whose figures could not be read. */
  failed: Readonly<Record<string, boolean>> = {}

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(
      this,
      { authStore: false, appStateStore: false, comparisons: observable.ref, failed: observable.ref },
      { autoBind: true }
    )
  }

  get isPerformanceBtnTooltipDismissed(): boolean {
    return this.appStateStore.isPerformanceBtnTooltipDismissed
  }

  async fetchComparison(listingId: number): Promise<void> {
    const note = (hasFailed: boolean) => {
      this.failed = { ...this.failed, [listingId]: hasFailed }
    }
    await ask({
      place: [this, 'comparisons', listingId],
      send: () => Promise.all([this.getOverview(listingId, 0), this.getOverview(listingId, period)]),
      write: ([now, before]) => {
        this.comparisons = { ...this.comparisons, [listingId]: { now, before } }
        note(false)
      },
      writeFailure: () => note(true),
      log: 'Error while fetching listing performance overview'
    })
  }

  /** Of the days that ended so many days ago. */
  private async getOverview(listingId: number, daysAgo: number): Promise<ListingPerformanceOverview> {
    const { locale } = this.appStateStore
    const end = dayjs().subtract(daysAgo, 'day')
    const query = {
      region: COUNTRY,
      locale,
      listing_id: listingId,
      agent_id: this.authStore.data?.user.agentId,
      include_timeseries: true,
      include_listing_boost_package: true,
      start_date: end.subtract(period - 1, 'day').format('YYYY-MM-DD'),
      end_date: end.format('YYYY-MM-DD')
    }
    const { overview } = await NetworkService.get<{ overview: ListingPerformanceOverview }>(
      '/listing-performance/overview',
      { data: query },
      null,
      agentInsightsUrl(locale),
      'v2'
    )
    return overview
  }

  clear() {
    forget(this)
    this.comparisons = {}
    this.failed = {}
  }
}
