import { asyncStore } from '@platform/storage/asyncStore'
import { action, makeObservable, observable, runInAction } from 'mobx'
import { kvoSf2BaseUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NetworkService } from '../../base/network/NetworkService'
import { runRequest } from '../../base/network/runRequest'
import type { AppState } from '../AppState'
import { getHeader } from '../auth/clientHeaders'

interface Table {
  path: string
  /** Name of the query parameter for the language. */
  language: string
  dataKey: string
  tagKey: string
  /** Log message for a failure. */
  log: string
  logsOffline?: boolean
}

interface TableResponse {
  locale: string
  status: number
  data: unknown
  header: Record<string, string>
}

interface Result {
  loading: boolean
  /** Whether the last request has finished, even if it failed. */
  loaded: boolean
  /** Whether the last request has returned a new table. */
  needToUpdate: boolean
  /** The table as JSON. */
  referenceData: string
}

const isEmpty = (table: unknown) => !table || Object.keys(table).length === 0

/** Loads and stores a large table, which is only downloaded again after a change. */
export abstract class ReferenceDataFetcher {
  protected result: Result = { loading: false, loaded: false, needToUpdate: false, referenceData: '' }
  language = ''
  /** Resolves once the table on the phone, if there is one, has been read. */
  readonly restored: Promise<void>
  private saved: Promise<void> | undefined

  constructor(
    readonly appStateStore: AppState,
    private readonly table: Table
  ) {
    makeObservable<ReferenceDataFetcher, 'result'>(this, {
      result: observable.ref,
      requestReferenceData: action.bound,
      onLoading: action.bound,
      offLoading: action.bound
    })
    this.restored = this.restore()
  }

  async requestReferenceData({ onFailure }: { onFailure?: () => void } = {}): Promise<void> {
    const { log, logsOffline } = this.table
    await this.restored
    await runRequest({
      target: [this, 'result'],
      ignoresSignOut: true,
      send: () => this.request(),
      write: response => this.handleResponse(response),
      writeFailure: () => this.offLoading(false),
      loading: isLoading => isLoading && this.onLoading(),
      log,
      logsOffline,
      onSuccess: () => this.saved,
      onFailure: () => onFailure?.()
    })
  }

  onLoading() {
    this.result = { ...this.result, loading: true, loaded: false, needToUpdate: false }
  }

  offLoading(needToUpdate: boolean, referenceData = this.result.referenceData) {
    this.result = { loading: false, loaded: true, needToUpdate, referenceData }
  }

  private async request(): Promise<TableResponse> {
    const { path, language, tagKey } = this.table
    const { locale } = this.appStateStore
    // Without the table in this language, a "304 Not Modified" would be useless.
    const hasTable = this.result.referenceData !== '' && this.language === locale
    const tag = hasTable && (await asyncStore.getItem(tagKey))
    const response = await NetworkService.get<Omit<TableResponse, 'locale'>>(
      path,
      { data: { region: COUNTRY, [language]: locale } },
      { headers: { ...getHeader(locale), 'If-None-Match': tag || '' }, includeHttpResponse: true },
      kvoSf2BaseUrl(locale)
    )
    return { ...response, locale }
  }

  private handleResponse({ status, data, header, locale }: TableResponse) {
    const isUnchanged = status === 304 && this.result.referenceData !== ''
    if (!isUnchanged && (status !== 200 || isEmpty(data))) throw new Error('The response contains no table')
    this.language = locale
    if (isUnchanged) return this.offLoading(false)
    const text = JSON.stringify(data)
    this.saved = this.save(text, header.etag)
    this.offLoading(true, text)
  }

  private async save(text: string, tag = '') {
    const { dataKey, tagKey } = this.table
    try {
      // Save the ETag last. If it were saved without its table, the service would never send that table again.
      await asyncStore.setItem(dataKey, text)
      await asyncStore.setItem(this.languageKey, this.language)
      await asyncStore.setItem(tagKey, tag)
    } catch (error) {
      console.warn(`${dataKey} was not saved`, error)
    }
  }

  private get languageKey() {
    return `${this.table.dataKey}_language`
  }

  private async restore() {
    const text = await asyncStore.getItem(this.table.dataKey).catch(() => null)
    if (!text) return
    this.language = (await asyncStore.getItem(this.languageKey).catch(() => null)) ?? ''
    runInAction(() => {
      this.result = { ...this.result, referenceData: text }
    })
  }
}
