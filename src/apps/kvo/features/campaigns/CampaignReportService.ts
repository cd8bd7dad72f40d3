import { path } from '@core/network/path'
import { makeAutoObservable } from 'mobx'
import { monetizationUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { ask, forget } from '../../base/network/ask'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../../stores/AppState'
import type { PriorityKey } from '../../stores/ad-products/campaignConfig'
import { PromoteStatusCode, type PromoteTerminatedReason } from '../../stores/ad-products/campaignTerms'
import type { Auth } from '../../stores/auth/Auth'

/** Days are texts such as "2026-01-05". */
export interface PastCampaign {
  campaignId: number
  listingId: number
  startDate: string
  endDate: string
  /** When it has ended before its time. */
  stopDate?: string | null
  statusCode: PromoteStatusCode
}

export interface CampaignReport extends PastCampaign {
  terminatedReason?: PromoteTerminatedReason | null
  priority: PriorityKey
  /** In credits, for one day. */
  budget: number
  /** In days. */
  duration: number
  /** What pays for it. */
  currency: 'ad' | 'prime'
  costs: { dateTime: string; cost: number }[]
  /** How often the listing was seen in searches, by day of the campaign, counted from 1. */
  appearances: { daySequenceNumber: number; value: number }[]
  /** What the budget was expected to bring in a day. */
  expectedAppearances: number
}

const idle = { loading: false, loaded: false, error: null as unknown }

/** What the campaigns of a listing have brought, and cost. */
export class CampaignReportService {
  /** The listing that all below belongs to. */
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

  /** The latest first; nothing until they have been read. */
  get pastCampaignList(): CampaignReport[] | null {
    const isPast = ({ statusCode }: CampaignReport) =>
      statusCode !== PromoteStatusCode.Active && statusCode !== PromoteStatusCode.Draft
    return this.reports?.filter(isPast) ?? null
  }

  /** Another listing has nothing of the former; the same one keeps its reports until the new ones are there. */
  async fetchReports(listingId: number | string): Promise<void> {
    if (this.listingId !== String(listingId)) this.clear()
    this.listingId = String(listingId)
    const { locale } = this.appStateStore
    await ask({
      place: [this, 'reports'],
      send: () =>
        NetworkService.get<CampaignReport[] | null>(
          path`/promote/${String(this.authStore.data?.user.agentId)}/campaignReports`,
          { data: { region: COUNTRY, listingId } },
          null,
          monetizationUrl(locale)
        ),
      write: reports => {
        // A campaign that has only begun may have neither yet.
        this.reports = (reports ?? []).map(each => ({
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

  clear() {
    forget(this)
    this.listingId = undefined
    this.fetchStatus = idle
    this.reports = null
  }
}
