import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { makeAutoObservable, observable } from 'mobx'
import { FilterCategory } from '../../../base/constants/leads'
import { ask, forget } from '../../../base/network/ask'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'
import { ended, INITIAL_FETCH_INFO, started } from '../stores/fetchState'
import type { LeadsDetailService } from '../stores/LeadsDetailService'
import type { LeadsService } from '../stores/LeadsService'
import { assertSuccess } from '../stores/leadRequests'
import { type LabelDraft, labelRequests } from './labelRequests'

/** The leads that the app holds. They show labels, too. */
interface HeldLeads {
  leads: LeadsService
  leadsDetailService: LeadsDetailService
}

type Relabel = (labels: LeadLabel[]) => LeadLabel[]

/** The labels that the agent has made. Each change tells whether the service has accepted it; only then it is shown. */
export class LabelsService {
  labels: LeadLabel[] = []
  /** How many labels an agent may have, as far as the service has told. */
  limit = Number.POSITIVE_INFINITY
  fetchInfo = INITIAL_FETCH_INFO

  private readonly requests: ReturnType<typeof labelRequests>

  constructor(
    auth: Auth,
    appState: AppState,
    private readonly held: HeldLeads
  ) {
    this.requests = labelRequests(auth, appState)
    makeAutoObservable<LabelsService, 'requests' | 'held'>(
      this,
      { requests: false, held: false, labels: observable.ref, fetchInfo: observable.ref },
      { autoBind: true }
    )
  }

  get hasReachedLimit(): boolean {
    return this.labels.length >= this.limit
  }

  async fetchLabels(): Promise<void> {
    await ask({
      place: [this, 'labels'],
      loading: isLoading => isLoading && this.start(),
      send: this.requests.list,
      write: answer => {
        assertSuccess(answer, 'The labels were refused')
        this.labels = answer.data?.labels ?? []
        this.limit = answer.data?.limit ?? Number.POSITIVE_INFINITY
        this.fetchInfo = ended()
      },
      writeFailure: error => {
        this.fetchInfo = ended(error)
      },
      log: 'Error while fetching labels'
    })
  }

  private start() {
    this.fetchInfo = started
  }

  /** Makes a label, or changes the one with this id. */
  saveLabel(draft: LabelDraft): Promise<boolean> {
    return ask({
      send: () => this.requests.save(draft),
      write: answer => {
        assertSuccess(answer, 'The label was refused')
        const saved = answer.data
        if (!saved) throw new Error('The saved label is missing')
        const change: Relabel = labels => labels.map(label => (label.labelId === saved.labelId ? saved : label))
        this.put(draft.labelId ? change(this.labels) : [...this.labels, saved])
        if (draft.labelId) this.relabel(saved.labelId, change)
      },
      log: 'Error while saving a label'
    })
  }

  deleteLabel(labelId: string): Promise<boolean> {
    return ask({
      send: () => this.requests.remove(labelId),
      write: answer => {
        assertSuccess(answer, 'The label was not deleted')
        const drop: Relabel = labels => labels.filter(label => label.labelId !== labelId)
        this.put(drop(this.labels))
        this.relabel(labelId, drop)
        this.leaveFilter(labelId)
      },
      log: 'Error while deleting a label'
    })
  }

  /** Gives a lead exactly these labels. */
  setLeadLabels(leadId: string, labelIds: readonly string[]): Promise<boolean> {
    const { leads, leadsDetailService: open } = this.held
    return ask({
      place: [this, 'leads', leadId],
      send: () => this.requests.choose(leadId, labelIds),
      write: answer => {
        assertSuccess(answer, 'The labels of the lead were refused')
        const labels = answer.data?.labels ?? []
        open.updateLead(leadId, { labels })
        leads.updateLead(leadId, { labels })
      },
      log: 'Error while setting the labels of a lead'
    })
  }

  private put(labels: LeadLabel[]) {
    this.labels = labels
    // A list that is still on its way may be older than this change.
    if (this.fetchInfo.loading) void this.fetchLabels()
  }

  /** Changes a label wherever a lead shows it. */
  private relabel(labelId: string, change: Relabel) {
    const { leads, leadsDetailService: open } = this.held
    const wears = (labels: LeadLabel[] = []) => labels.some(label => label.labelId === labelId)
    if (open.data?.labels && wears(open.data.labels)) open.updateLabels(change(open.data.labels))
    leads.data = leads.data.map(section => ({
      ...section,
      data: section.data.map(lead =>
        lead.labels && wears(lead.labels) ? { ...lead, labels: change(lead.labels) } : lead
      )
    }))
  }

  /** No lead has the label any more: filtered by it, the list would stay empty. */
  private leaveFilter(labelId: string) {
    const { leads } = this.held
    const chosen = leads.filters[FilterCategory.Labels]
    if (!chosen.includes(labelId)) return
    void leads.setQuickFilters(
      FilterCategory.Labels,
      chosen.filter(id => id !== labelId)
    )
  }

  clear() {
    forget(this)
    this.labels = []
    this.limit = Number.POSITIVE_INFINITY
    this.fetchInfo = INITIAL_FETCH_INFO
  }
}
