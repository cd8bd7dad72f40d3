import { runRequest } from '../../../base/network/runRequest'
import type { LeadsService } from './LeadsService'
import type { LeadResponse } from './leadRequests'

/** Loads the counts, unless another request for them was sent within a second of `askedAt`. */
export function countWith(leads: LeadsService, askedAt: number) {
  if (Math.abs(askedAt - leads.countAskedAt) > 1000) void leads.fetchLeadCount()
}

export async function fetchLeadCount(this: LeadsService): Promise<void> {
  this.countAskedAt = Date.now()
  await runRequest({
    place: [this, 'totalLeads'],
    send: () =>
      this.requests.get<LeadResponse<{ totalLeads: number; unread: number }>>('/lead-management/leads-count', {}, 'v2'),
    write: answer => {
      if (!answer.isSuccess || !answer.data) return
      this.isCounted = true
      this.totalLeads = answer.data.totalLeads
      this.unreadLeadCount = answer.data.unread
    },
    log: 'Error while fetchLeadCount'
  })
}

export async function checkIfAgentHasSellerLeads(this: LeadsService): Promise<void> {
  await runRequest({
    place: [this, 'hasSellerLeads'],
    send: () => this.requests.get<LeadResponse<{ hasSellerLeads?: boolean }>>('/seller-leads/lead-exists'),
    write: ({ isSuccess, data }) => {
      this.hasSellerLeads = Boolean(isSuccess && data?.hasSellerLeads)
    },
    writeFailure: () => {
      this.hasSellerLeads = false
    },
    log: 'Error while checkIfAgentHasSellerLeads'
  })
}
