import type { LeadLabel, LeadRecord } from '@service/lead-management/LeadRecord'
import { makeAutoObservable } from 'mobx'
import { RequestError } from '../../../base/network/RequestError'
import { discardResponses, runRequest } from '../../../base/network/runRequest'
import type { InfoModalContent } from '../../../kit/modal/InfoModal'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'
import { ended, INITIAL_FETCH_INFO, started } from './fetchState'
import { type LeadResponse, leadRequests } from './leadRequests'

interface BottomModal {
  visible: boolean
  data: Partial<InfoModalContent>
}

const closed: BottomModal = { visible: false, data: {} }

/** Store for the lead that is open. */
export class LeadsDetailService {
  data: LeadRecord | null = null
  fetchStatus = INITIAL_FETCH_INFO
  /** Whether the lead is gone or belongs to another agent. */
  isMissing = false
  /** Bottom sheet that explains a part of the lead details. */
  bottomModal = closed
  /** Where the agent opened the lead, for analytics. */
  sourcePage = ''

  private readonly requests: ReturnType<typeof leadRequests>

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    this.requests = leadRequests(authStore, appStateStore)
    makeAutoObservable<LeadsDetailService, 'requests'>(
      this,
      {
        authStore: false,
        appStateStore: false,
        requests: false
      },
      { autoBind: true, deep: false }
    )
  }

  async fetchLeadDetail({ leadId }: Pick<LeadRecord, 'leadId'>): Promise<void> {
    // Remove the previous lead, so that the agent can't call the wrong enquirer.
    if (this.data?.leadId !== leadId) this.data = null
    await runRequest({
      target: [this, 'data'],
      loading: isLoading => isLoading && this.start(),
      send: () => this.requests.get<LeadResponse<LeadRecord>>('/lead-management/lead', { leadId }, 'v2'),
      write: ({ data }) => {
        if (data) this.data = data
        this.fetchStatus = ended(data ? null : 'Lead Detail is null')
      },
      writeFailure: error => {
        this.isMissing = isAboutLead(error)
        this.fetchStatus = ended(messageOf(error) ?? error)
      },
      log: 'Error while Leads Detail'
    })
  }

  private start() {
    this.fetchStatus = started
    this.isMissing = false
  }

  /** Updates the open lead if it has this ID. */
  updateLead(leadId: string, changes: Partial<LeadRecord>) {
    if (this.data?.leadId === leadId) this.data = { ...this.data, ...changes }
  }

  updateLabels(labels: LeadLabel[]) {
    if (this.data) this.data = { ...this.data, labels }
  }

  showBottomModal(data: InfoModalContent) {
    this.bottomModal = { visible: true, data }
  }

  hideBottomModal() {
    this.bottomModal = closed
  }

  clear() {
    discardResponses(this)
    this.data = null
    this.fetchStatus = INITIAL_FETCH_INFO
    this.isMissing = false
    this.bottomModal = closed
    this.sourcePage = ''
  }
}

/**
 * Returns whether the service itself rejected the request. Errors with an HTML body come from a gateway, and say
 * nothing about the lead.
 */
const isAboutLead = (error: unknown): boolean =>
  error instanceof RequestError &&
  [403, 404, 410].includes(error.response?.status ?? 0) &&
  typeof error.response?.data === 'object'

function messageOf(error: unknown): string | undefined {
  if (!(error instanceof RequestError)) return undefined
  const body = error.response?.data as { message?: unknown; error?: { message?: unknown } } | undefined
  const message = body?.message ?? body?.error?.message
  return typeof message === 'string' ? message.toLowerCase() : undefined
}
