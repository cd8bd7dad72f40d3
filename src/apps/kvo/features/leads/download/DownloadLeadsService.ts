import { mayHaveSucceeded } from '@core/network/mayHaveSucceeded'
import { shareFile, storeFile } from '@platform/files/shareFile'
import { makeAutoObservable } from 'mobx'
import { DateRangesCodes, FileFormatCodes, LeadTypeCodes } from '../../../base/constants/leads'
import { discardResponses, runRequest } from '../../../base/network/runRequest'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'
import { getLeadType, getStartDate } from '../model/downloads'
import { assertSuccess } from '../stores/leadRequests'
import { downloadRequests } from './downloadRequests'

interface DownloadAlertState {
  isVisible: boolean
  /** "unknown" if the response was lost: the link to the file may still arrive. */
  type?: 'success' | 'error' | 'unknown'
  /** "GENERIC" if the file couldn't be prepared, "DOWNLOAD_FAILED" if it couldn't be downloaded. */
  errorType?: 'GENERIC' | 'DOWNLOAD_FAILED'
}

const hiddenAlert: DownloadAlertState = { isVisible: false }
const errorAlert = (errorType: DownloadAlertState['errorType']): DownloadAlertState => ({
  isVisible: true,
  type: 'error',
  errorType
})

const unconfirmedAlert: DownloadAlertState = { isVisible: true, type: 'unknown' }

/** How long to wait for the link after a lost response, before the same export can be requested again, in ms. */
const linkTimeout = 5 * 60_000

const defaults = {
  fileFormat: FileFormatCodes.Csv as string,
  dateRange: DateRangesCodes.Past7 as string,
  leadType: LeadTypeCodes.All as string
}

/** Exports leads to a file. Keeps the selected options and the state of the export. */
export class DownloadLeadsService {
  fileFormat = defaults.fileFormat
  dateRange = defaults.dateRange
  leadType = defaults.leadType
  downloadAlertState = hiddenAlert
  /** Token from the link to a finished export. Undefined until the agent opens such a link. */
  downloadToken: string | undefined = undefined

  /** Options and time of the last export whose response was lost. */
  private unconfirmedExport: { requestKey: string; at: number } | undefined = undefined
  private readonly requests: ReturnType<typeof downloadRequests>

  constructor(auth: Auth, appState: AppState) {
    this.requests = downloadRequests(auth, appState)
    makeAutoObservable<DownloadLeadsService, 'requests' | 'unconfirmedExport'>(
      this,
      { requests: false, unconfirmedExport: false },
      { autoBind: true, deep: false }
    )
  }

  get isUnchanged(): boolean {
    const { fileFormat, dateRange, leadType } = this
    return fileFormat === defaults.fileFormat && dateRange === defaults.dateRange && leadType === defaults.leadType
  }

  setFileFormat(code: string) {
    this.fileFormat = code
  }

  setDateRange(code: string) {
    this.dateRange = code
  }

  setLeadType(code: string) {
    this.leadType = code
  }

  resetOptions() {
    Object.assign(this, defaults)
  }

  hideDownloadAlert() {
    this.downloadAlertState = hiddenAlert
  }

  /** Requests an export. The agent gets a link to the file later. */
  async prepareFile(): Promise<void> {
    const requestKey = [this.fileFormat, this.dateRange, this.leadType].join()
    const { unconfirmedExport } = this
    if (unconfirmedExport?.requestKey === requestKey && Date.now() - unconfirmedExport.at < linkTimeout) {
      this.downloadAlertState = unconfirmedAlert
      return
    }
    await runRequest({
      target: [this, 'downloadAlertState'],
      showsLoader: true,
      send: () =>
        this.requests.prepare({
          format: this.fileFormat,
          startDate: getStartDate(this.dateRange),
          leadType: getLeadType(this.leadType)
        }),
      write: response => {
        if (response?.isSuccess === undefined) throw new Error('The response has no status')
        assertSuccess(response, 'The service rejected the export')
        this.downloadAlertState = { isVisible: true, type: 'success' }
      },
      writeFailure: error => {
        const isLost = mayHaveSucceeded(error)
        if (isLost) this.unconfirmedExport = { requestKey, at: Date.now() }
        this.downloadAlertState = isLost ? unconfirmedAlert : errorAlert('GENERIC')
      },
      log: 'Error while preparing leads download'
    })
  }

  /**
   * Downloads and shares the exported file from the link that the agent has opened. Uses the link's token only once.
   */
  async fetchFile(): Promise<void> {
    const { downloadToken: token } = this
    if (!token) return
    this.downloadToken = this.unconfirmedExport = undefined
    // Close the alert about an earlier attempt.
    this.hideDownloadAlert()
    const fail = () => {
      this.downloadAlertState = errorAlert('DOWNLOAD_FAILED')
    }
    await runRequest({
      target: [this, 'downloadAlertState'],
      showsLoader: true,
      send: () => this.requests.fetch(token),
      write: response => assertSuccess(response.data && response, 'The file is no longer available'),
      writeFailure: fail,
      log: 'Error while downloading leads',
      onSuccess: async ({ isSuccess, data }) => {
        if (isSuccess && data) await storeFile(data).then(shareFile).catch(fail)
      }
    })
  }

  clear() {
    discardResponses(this)
    this.resetOptions()
    this.hideDownloadAlert()
    this.downloadToken = this.unconfirmedExport = undefined
  }
}
