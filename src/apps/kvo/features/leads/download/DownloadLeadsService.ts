import { mayHaveSucceeded } from '@core/network/mayHaveSucceeded'
import { shareFile, storeFile } from '@platform/shareFile'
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
  /** "unknown" if the response was lost, so that the file may or may not come. */
  type?: 'success' | 'error' | 'unknown'
  /** "GENERIC" if the file couldn't be prepared, "DOWNLOAD_FAILED" if it couldn't be downloaded. */
  errorType?: 'GENERIC' | 'DOWNLOAD_FAILED'
}

const hidden: DownloadAlertState = { isVisible: false }
const failed = (errorType: DownloadAlertState['errorType']): DownloadAlertState => ({
  isVisible: true,
  type: 'error',
  errorType
})

const mayCome: DownloadAlertState = { isVisible: true, type: 'unknown' }

/** How long after a lost response the link to the file may still arrive, in ms. */
const linkTimeout = 5 * 60_000

const defaults = {
  fileFormat: FileFormatCodes.Csv as string,
  dateRange: DateRangesCodes.Past7 as string,
  leadType: LeadTypeCodes.All as string
}

/** Exports leads to a file: the selected options, and how the export is going. */
export class DownloadLeadsService {
  fileFormat = defaults.fileFormat
  dateRange = defaults.dateRange
  leadType = defaults.leadType
  downloadAlertState = hidden
  /** From the link to a file that is ready. */
  downloadToken: string | undefined = undefined

  /** The last order whose response was lost, and when that happened. */
  private doubtful: { order: string; at: number } | undefined = undefined
  private readonly requests: ReturnType<typeof downloadRequests>

  constructor(auth: Auth, appState: AppState) {
    this.requests = downloadRequests(auth, appState)
    makeAutoObservable<DownloadLeadsService, 'requests' | 'doubtful'>(
      this,
      { requests: false, doubtful: false },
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

  resetChoices() {
    Object.assign(this, defaults)
  }

  hideDownloadAlert() {
    this.downloadAlertState = hidden
  }

  /** Requests a file. The agent gets a link to it later. */
  async prepareFile(): Promise<void> {
    const order = [this.fileFormat, this.dateRange, this.leadType].join()
    const { doubtful } = this
    if (doubtful?.order === order && Date.now() - doubtful.at < linkTimeout) {
      this.downloadAlertState = mayCome
      return
    }
    await runRequest({
      place: [this, 'downloadAlertState'],
      isCovering: true,
      send: () =>
        this.requests.prepare({
          format: this.fileFormat,
          startDate: getStartDate(this.dateRange),
          leadType: getLeadType(this.leadType)
        }),
      write: answer => {
        if (answer?.isSuccess === undefined) throw new Error('The answer tells nothing')
        assertSuccess(answer, 'The file was refused')
        this.downloadAlertState = { isVisible: true, type: 'success' }
      },
      writeFailure: error => {
        const isLost = mayHaveSucceeded(error)
        if (isLost) this.doubtful = { order, at: Date.now() }
        this.downloadAlertState = isLost ? mayCome : failed('GENERIC')
      },
      log: 'Error while preparing leads download'
    })
  }

  /** Downloads the file of the opened link, and shares it. Each token is used only once. */
  async fetchFile(): Promise<void> {
    const { downloadToken: token } = this
    if (!token) return
    this.downloadToken = this.doubtful = undefined
    // An alert that is still open belongs to an earlier attempt.
    this.hideDownloadAlert()
    const fail = () => {
      this.downloadAlertState = failed('DOWNLOAD_FAILED')
    }
    await runRequest({
      place: [this, 'downloadAlertState'],
      isCovering: true,
      send: () => this.requests.fetch(token),
      write: answer => assertSuccess(answer.data && answer, 'The file is gone'),
      writeFailure: fail,
      log: 'Error while downloading leads',
      onSuccess: async ({ isSuccess, data }) => {
        if (isSuccess && data) await storeFile(data).then(shareFile).catch(fail)
      }
    })
  }

  clear() {
    discardResponses(this)
    this.resetChoices()
    this.hideDownloadAlert()
    this.downloadToken = this.doubtful = undefined
  }
}
