import { NotDoneError } from '@core/network/errors'
import { type Attempt, type ChangeResult, sendChange } from '@core/network/sendChange'
import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { comparer, makeAutoObservable } from 'mobx'
import { FilterCategory } from '../../../base/constants/leads'
import { discardResponses, type Question, runRequest } from '../../../base/network/runRequest'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'
import { ended, INITIAL_FETCH_INFO, started } from '../stores/fetchState'
import type { LeadsDetailService } from '../stores/LeadsDetailService'
import type { LeadsService } from '../stores/LeadsService'
import { assertSuccess, type LeadResponse } from '../stores/leadRequests'
import { type LabelDraft, labelRequests } from './labelRequests'

/** Stores with loaded leads, whose labels are updated, too. */
interface HeldLeads {
  leads: LeadsService
  leadsDetailService: LeadsDetailService
}

type Relabel = (labels: LeadLabel[]) => LeadLabel[]

/** Whether a change was made. Undefined if that is unknown. */
type Outcome = boolean | undefined

interface Change<T>
  extends Pick<Question<T>, 'place' | 'log'>,
    Pick<Attempt<LeadResponse<T>>, 'once' | 'isRepeatable' | 'isDeletion'> {
  send: () => Promise<LeadResponse<T>>
  /** Property that a complete response must have. Without it, the response counts as lost. */
  member?: keyof T
  /** Applies the response. Undefined if the label to delete was already gone. */
  write: (answer?: LeadResponse<T>) => void
  /** Loads the current state, and resolves to whether the change has been made. */
  look: () => Promise<Outcome>
}

/** The agent's labels. Changes are shown only once the service has made them. */
export class LabelsService {
  labels: LeadLabel[] = []
  /** Maximum number of labels. Infinity unless the service returns a limit. */
  limit = Number.POSITIVE_INFINITY
  fetchInfo = INITIAL_FETCH_INFO

  private readonly requests: ReturnType<typeof labelRequests>

  constructor(
    private readonly auth: Auth,
    appState: AppState,
    private readonly held: HeldLeads
  ) {
    this.requests = labelRequests(auth, appState)
    makeAutoObservable<LabelsService, 'requests' | 'held' | 'auth'>(
      this,
      { requests: false, held: false, auth: false },
      { autoBind: true, deep: false }
    )
  }

  get hasReachedLimit(): boolean {
    return this.labels.length >= this.limit
  }

  async fetchLabels(): Promise<void> {
    this.fetchInfo = started
    await this.read()
  }

  /** Resolves to whether the labels could be loaded. */
  private read(): Promise<boolean> {
    return runRequest({
      place: [this, 'labels'],
      send: this.requests.list,
      write: answer => {
        assertSuccess(answer, 'The labels were refused')
        this.labels = answer.data?.labels ?? []
        this.limit = answer.data?.limit ?? Number.POSITIVE_INFINITY
        this.fetchInfo = ended()
      },
      writeFailure: error => {
        // Only `fetchLabels` shows its errors. After a failed check, the page stays.
        if (this.fetchInfo.loading) this.fetchInfo = ended(error)
      },
      log: 'Error while fetching labels'
    })
  }

  /** Creates a label, or updates the one with this ID. */
  saveLabel(draft: LabelDraft): Promise<Outcome> {
    const { labelId, name, type, backgroundColor } = draft
    const changeTo =
      (saved: LeadLabel): Relabel =>
      labels =>
        labels.map(label => (label.labelId === saved.labelId ? saved : label))
    return this.change({
      isRepeatable: true,
      once: labelId ? undefined : `label ${name} of ${this.auth.data?.user.agentId}`,
      send: () => this.requests.save(draft),
      member: 'name',
      write: answer => {
        const saved = answer?.data
        if (!saved) throw new Error('The saved label is missing')
        this.put(labelId ? changeTo(saved)(this.labels) : [...this.labels, saved])
        if (labelId) this.relabel(labelId, changeTo(saved))
      },
      look: async () => {
        if (!(await this.read())) return undefined
        const wanted = { name, type, backgroundColor }
        const saved = this.labels.find(
          label => (!labelId || label.labelId === labelId) && comparer.structural({ ...label, ...wanted }, label)
        )
        if (saved && labelId) this.relabel(labelId, changeTo(saved))
        return Boolean(saved)
      },
      log: 'Error while saving a label'
    })
  }

  deleteLabel(labelId: string): Promise<Outcome> {
    const drop: Relabel = labels => labels.filter(label => label.labelId !== labelId)
    const dropEverywhere = () => {
      this.relabel(labelId, drop)
      this.leaveFilter(labelId)
    }
    return this.change({
      isDeletion: true,
      send: () => this.requests.remove(labelId),
      write: () => {
        this.put(drop(this.labels))
        dropEverywhere()
      },
      look: async () => {
        if (!(await this.read())) return undefined
        if (this.labels.some(label => label.labelId === labelId)) return false
        dropEverywhere()
        return true
      },
      log: 'Error while deleting a label'
    })
  }

  /** Loads and shows the labels of a lead. Resolves to undefined if that fails. */
  async readLeadLabels(leadId: string): Promise<LeadLabel[] | undefined> {
    let found: LeadLabel[] | undefined
    await runRequest({
      place: [this, 'leads', leadId],
      send: () => this.requests.ofLead(leadId),
      write: ({ data }) => {
        if (!data) throw new Error('The lead is missing')
        found = data.labels ?? []
        this.showOnLead(leadId, found)
      },
      log: 'Error while fetching the labels of a lead'
    })
    return found
  }

  private showOnLead(leadId: string, labels: LeadLabel[] = []) {
    const { leads, leadsDetailService: open } = this.held
    open.updateLead(leadId, { labels })
    leads.updateLead(leadId, { labels })
  }

  /** Replaces the labels of a lead. */
  setLeadLabels(leadId: string, labelIds: readonly string[]): Promise<Outcome> {
    return this.change({
      place: [this, 'leads', leadId],
      send: () => this.requests.choose(leadId, labelIds),
      member: 'labels',
      write: answer => this.showOnLead(leadId, answer?.data?.labels),
      look: async () => {
        const found = await this.readLeadLabels(leadId)
        return found && comparer.structural(found.map(label => label.labelId).sort(), [...labelIds].sort())
      },
      log: 'Error while setting the labels of a lead'
    })
  }

  private async change<T>({ place, log, send, member, look, write, ...attempt }: Change<T>): Promise<Outcome> {
    let result: ChangeResult<LeadResponse<T>> | undefined
    let isFound = false
    await runRequest({
      place,
      log,
      send: async () => {
        result = await sendChange({
          ...attempt,
          send: async () => {
            const answer = await send()
            if (answer?.isSuccess === false) throw new NotDoneError('The change was refused')
            // Treat a response without the changed data as lost, so that the current state is loaded.
            if (!answer?.isSuccess || (member && !answer.data?.[member])) throw new Error('The answer tells nothing')
            return answer
          },
          isDone: async () => {
            const found = await look()
            isFound = found === true
            return found
          }
        })
        if (result.outcome !== 'done') throw result.error ?? new Error('Nobody knows what became of an earlier change')
        return result.answer
      },
      write: answer => isFound || write(answer)
    })
    if (result?.outcome === 'done') return true
    return result?.outcome === 'refused' ? false : undefined
  }

  private put(labels: LeadLabel[]) {
    this.labels = labels
    // Load again: a list that is still loading may be older than this change.
    if (this.fetchInfo.loading) void this.fetchLabels()
  }

  /** Updates a label on all loaded leads. */
  private relabel(labelId: string, change: Relabel) {
    const { leads, leadsDetailService: open } = this.held
    const hasLabel = (labels: LeadLabel[] = []) => labels.some(label => label.labelId === labelId)
    if (open.data?.labels && hasLabel(open.data.labels)) open.updateLabels(change(open.data.labels))
    leads.data = leads.data.map(section => ({
      ...section,
      data: section.data.map(lead =>
        lead.labels && hasLabel(lead.labels) ? { ...lead, labels: change(lead.labels) } : lead
      )
    }))
  }

  /** Removes a deleted label from the filters. Otherwise, the list would stay empty. */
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
    discardResponses(this)
    this.labels = []
    this.limit = Number.POSITIVE_INFINITY
    this.fetchInfo = INITIAL_FETCH_INFO
  }
}
