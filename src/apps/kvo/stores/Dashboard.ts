import { comparer, makeAutoObservable } from 'mobx'
import { bffUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { RequestRetryType } from '../base/constants/network'
import { NetworkService } from '../base/network/NetworkService'
import { discardResponses, runRequest } from '../base/network/runRequest'
import type { AppState } from './AppState'

export interface Widget {
  id: string
  layoutType: string
  title?: string
  data?: unknown
  cta?: string
  ctaTitle?: string
}

export interface DashboardResponse {
  /** Keys of the widgets, from top to bottom. */
  layout: string[]
  widgets: Record<string, Widget>
}

type AgentId = number | string | undefined

const emptyDashboard: DashboardResponse = { layout: [], widgets: {} }

/** Loads and saves the content of the signed-in agent's home screen. */
export class Dashboard {
  /** Whether the home screen is mounted. Deep links that open the app wait for this. */
  isDashboardMounted = false
  /** Last response, and the agent it belongs to. Saved, so that the next start can show the dashboard at once. */
  kept: (DashboardResponse & { agentId: AgentId }) | undefined = undefined
  isLoading = false
  hasFailed = false
  /**
   * Incremented when a web page of the agent portal closes. The dashboard then reloads, because the agent may have
   * bought credits or a subscription package on that page.
   */
  paymentPageVisits = 0
  /**
   * Widgets that the agent has dismissed. They return after a restart. A widget with the same ID but another message
   * isn't dismissed.
   */
  private dismissed: readonly Widget[] = []
  private isUpToDate = false

  constructor(
    private readonly appState: AppState,
    private readonly getAgentId: () => AgentId
  ) {
    makeAutoObservable<Dashboard, 'appState' | 'getAgentId' | 'isUpToDate'>(
      this,
      { appState: false, getAgentId: false, isUpToDate: false },
      { autoBind: true, deep: false }
    )
  }

  /** Whether a dashboard of the signed-in agent has been loaded or saved. */
  get isKnown(): boolean {
    return this.kept !== undefined && String(this.kept.agentId) === String(this.getAgentId())
  }

  private get response(): DashboardResponse {
    return (this.isKnown && this.kept) || emptyDashboard
  }

  get widgets(): Record<string, Widget> {
    return this.response.widgets
  }

  /** Keys of the widgets, from top to bottom. */
  get layout(): string[] {
    const { layout, widgets } = this.response
    return layout.filter(key => !this.dismissed.some(widget => comparer.structural(widget, widgets[key])))
  }

  async fetch(): Promise<void> {
    const agentId = this.getAgentId()
    if (agentId === undefined) return
    const { locale } = this.appState
    await runRequest({
      target: [this, 'kept'],
      send: () =>
        NetworkService.get<Partial<DashboardResponse> | null>(
          '/dashboard',
          { data: { region: COUNTRY, locale } },
          { retry: { id: 'dashboard', request: this.fetch, type: RequestRetryType.Snackbar } },
          bffUrl(locale)
        ),
      write: response => {
        // Don't accept an empty response, because it would remove all widgets.
        if (!response?.layout && !response?.widgets) throw new Error('The response contains no dashboard')
        this.kept = { layout: response.layout ?? [], widgets: response.widgets ?? {}, agentId }
        this.isUpToDate = true
        this.hasFailed = false
      },
      writeFailure: () => {
        this.hasFailed = true
      },
      loading: isLoading => {
        this.isLoading = isLoading
      },
      log: 'Error while fetching dashboard'
    })
  }

  /** Loads the dashboard, unless that has already happened since the app started. */
  async fetchOnce(): Promise<void> {
    if (!this.isUpToDate && !this.isLoading) await this.fetch()
  }

  onDismissWidget(id: string) {
    this.dismissed = [...this.dismissed, ...Object.values(this.widgets).filter(widget => widget.id === id)]
  }

  clear() {
    discardResponses(this)
    this.isDashboardMounted = false
    this.kept = undefined
    this.isLoading = false
    this.hasFailed = false
    this.dismissed = []
    this.isUpToDate = false
  }
}
