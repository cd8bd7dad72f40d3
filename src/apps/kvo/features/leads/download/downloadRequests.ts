import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'
import { type LeadAnswer, leadRequests } from '../stores/leadRequests'

export interface DownloadOrder {
  /** "csv" or "xlsx". */
  format: string
  /** From when on leads are wanted. */
  startDate: string
  /** Such as "AGENT_LISTING,AGENT_PROFILE". */
  leadType: string
}

export interface PreparedFile {
  name: string
  /** Its MIME type. */
  type: string
  /** As base64: a spreadsheet is no text. */
  content: string
}

/** How the lead-management service makes files of leads. */
export function downloadRequests(auth: Auth, appState: AppState) {
  const requests = leadRequests(auth, appState)
  return {
    /** The agent gets a link to the file once it is ready. */
    prepare: (order: DownloadOrder) => requests.post<LeadAnswer>('/lead-management/downloads', order),
    /** The token is that of the link. */
    fetch: (token: string) => requests.get<LeadAnswer<PreparedFile>>('/lead-management/download', { token }, 'v2')
  }
}
