import type { LeadLabel, LeadRecord } from '@service/lead-management/LeadRecord'
import { leadManagementUrl } from '../../../base/addresses/serviceUrls'
import { addQuery, toQuery } from '../../../base/network/encode'
import { NetworkService } from '../../../base/network/NetworkService'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'
import { type LeadResponse, leadRequests } from '../stores/leadRequests'

/** Label to save. Without an ID, it is created. */
export type LabelDraft = Omit<LeadLabel, 'labelId'> & Partial<Pick<LeadLabel, 'labelId'>>

const path = '/lead-management/labels'

export function labelRequests(auth: Auth, appState: AppState) {
  const { get, post, agentParameters } = leadRequests(auth, appState)
  return {
    list: () => get<LeadResponse<{ labels?: LeadLabel[]; limit?: number }>>(path, {}, 'v2'),
    save: ({ labelId, ...label }: LabelDraft) =>
      post<LeadResponse<LeadLabel>>(labelId ? `${path}/${encodeURIComponent(labelId)}` : path, label),
    remove: (labelId: string) =>
      NetworkService.del<LeadResponse>(
        addQuery(`${path}/${encodeURIComponent(labelId)}`, toQuery(agentParameters())),
        null,
        null,
        leadManagementUrl(appState.locale),
        'v2'
      ),
    ofLead: (leadId: string) =>
      get<LeadResponse<Pick<LeadRecord, 'labels'>>>('/lead-management/lead', { leadId }, 'v2'),
    setLeadLabels: (leadId: string, labelIds: readonly string[]) =>
      post<LeadResponse<{ labels?: LeadLabel[] }>>('/lead-management/lead-labels', { leadId, labelIds })
  }
}
