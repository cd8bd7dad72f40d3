import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'
import { type LeadResponse, leadRequests } from '../stores/leadRequests'

export interface ExportOptions {
  /** "csv" or "xlsx". */
  format: string
  /** Creation time of the oldest leads to include, in ISO format. */
  startDate: string
  /** Lead types separated by commas, such as "AGENT_LISTING,AGENT_PROFILE". */
  leadType: string
}

export interface PreparedFile {
  name: string
  /** MIME type. */
  type: string
  /** File content, base64-encoded because spreadsheets are binary. */
  content: string
}

/** Requests for exporting leads to a file. */
export function downloadRequests(auth: Auth, appState: AppState) {
  const requests = leadRequests(auth, appState)
  return {
    /** Starts an export. The agent gets a link to the file once it is ready. */
    prepare: (options: ExportOptions) => requests.post<LeadResponse>('/lead-management/downloads', options),
    /** Downloads the exported file. The token is part of the link that the agent has received. */
    fetch: (token: string) => requests.get<LeadResponse<PreparedFile>>('/lead-management/download', { token }, 'v2')
  }
}
