import { dayjs } from '@core/dates/dayjs'
import { toDay } from '@core/dates/days'
import { path } from '@core/network/path'
import { makeAutoObservable } from 'mobx'
import { monetizationUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NetworkService } from '../../base/network/NetworkService'
import { discardResponses, runRequest } from '../../base/network/runRequest'
import type { AppState } from '../../stores/AppState'
import type { CampaignSettings, PriorityKey } from '../../stores/ad-products/campaignConfig'
import { PromoteStatusCode, type PromoteTerminatedReason } from '../../stores/ad-products/campaignTerms'
import type { Auth } from '../../stores/auth/Auth'

/** A campaign without its results. Dates are strings such as "2026-01-05". */
export interface PastCampaign {
  campaignId: number
  listingId: number
  startDate: string
  endDate: string
  /** Set if the campaign ended early. */
  stopDate?: string | null
  statusCode: PromoteStatusCode
}

export interface CampaignReport extends PastCampaign {
  terminatedReason?: PromoteTerminatedReason | null
  priority: PriorityKey
  /** Credits per day. */
  budget: number
  /** In days. */
  duration: number
  /** Type of credits that pay for the campaign. */
  currency: 'ad' | 'prime'
  costs: { dateTime: string; cost: number }[]
  /** Impressions on each day of the campaign. The first day is 1. */
  appearances: { daySequenceNumber: number; value: number }[]
  /** Expected impressions per day for the budget. */
  expectedAppearances: number
}

const idle = { loading: false, loaded: false, error: null as unknown }

/** Holds the campaign reports of one listing. Loading another listing's reports replaces them. */
export class CampaignReportService {
  /** Listing that the reports belong to. */
  listingId: string | undefined = undefined
  fetchStatus = idle
  reports: readonly CampaignReport[] | null = null

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(this, { authStore: false, appStateStore: false }, { autoBind: true, deep: false })
  }

  get activeCampaign(): CampaignReport | undefined {
    return this.reports?.find(({ statusCode }) => statusCode === PromoteStatusCode.Active)
  }

  /** Past campaigns, latest first. Null until the reports have loaded. */
  get pastCampaignList(): CampaignReport[] | null {
    const isPast = ({ statusCode }: CampaignReport) =>
      statusCode !== PromoteStatusCode.Active && statusCode !== PromoteStatusCode.Draft
    return this.reports?.filter(isPast) ?? null
  }

  /**
   * Loads a listing's reports. Until they arrive, earlier reports of the same listing stay visible. Reports of another
   * listing are cleared first. Resolves to false on failure.
   */
  fetchReports(listingId: number | string): Promise<boolean> {
    if (this.listingId !== String(listingId)) this.clear()
    this.listingId = String(listingId)
    const { locale } = this.appStateStore
    return runRequest({
      target: [this, 'reports'],
      send: () =>
        NetworkService.get<CampaignReport[]>(
          path`/promote/${String(this.authStore.data?.user.agentId)}/campaignReports`,
          { data: { region: COUNTRY, listingId } },
          null,
          monetizationUrl(locale)
        ),
      write: reports => {
        if (!Array.isArray(reports)) throw new Error('The response contains no reports')
        // A campaign that has just begun may have no costs or impressions yet.
        this.reports = reports.map(each => ({
          ...each,
          costs: each.costs ?? [],
          appearances: each.appearances ?? []
        }))
        this.fetchStatus = { ...idle, loaded: true }
      },
      writeFailure: error => {
        this.fetchStatus = { ...idle, error }
      },
      loading: loading => {
        if (loading) this.fetchStatus = { ...idle, loading }
      },
      log: 'Error while fetching campaign reports'
    })
  }

  /** Applies the saved settings to a campaign's report, because reloading it takes a while, and may fail. */
  applySettings(campaignId: number, { budget, priority, duration }: CampaignSettings) {
    const withSettings = (report: CampaignReport): CampaignReport => {
      const endDate = toDay(dayjs(report.endDate).add(duration - report.duration, 'day'))
      return { ...report, budget, priority: priority as PriorityKey, duration, endDate }
    }
    this.reports = this.reports?.map(each => (each.campaignId === campaignId ? withSettings(each) : each)) ?? null
  }

  clear() {
    discardResponses(this)
    this.listingId = undefined
    this.fetchStatus = idle
    this.reports = null
  }
}
