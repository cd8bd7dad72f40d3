import { runRequest } from '../../../base/network/runRequest'
import type { LeadsService } from './LeadsService'
import type { LeadResponse } from './leadRequests'

/** Loads the counts, unless they were already requested within one second before or after `requestedAt`. */
export function refreshCountsUnlessRecent(leads: LeadsService, requestedAt: number) {
  if (Math.abs(requestedAt - leads.countRequestedAt) > 1000) void leads.fetchLeadCount()
}

export async function fetchLeadCount(this: LeadsService): Promise<void> {
  this.countRequestedAt = Date.now()
  await runRequest({
    target: [this, 'totalLeads'],
    send: () =>
      this.requests.get<LeadResponse<{ totalLeads: number; unread: number }>>('/lead-management/leads-count', {}, 'v2'),
    write: response => {
      if (!response.isSuccess || !response.data) return
      this.isCounted = true
      this.totalLeads = response.data.totalLeads
      this.unreadLeadCount = response.data.unread
    },
    log: 'Error while fetchLeadCount'
  })
}

export async function checkIfAgentHasSellerLeads(this: LeadsService): Promise<void> {
  await runRequest({
    target: [this, 'hasSellerLeads'],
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
