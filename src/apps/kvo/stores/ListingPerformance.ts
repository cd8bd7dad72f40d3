import { makeAutoObservable } from 'mobx'

const initialFetchInfo = { isLoading: true, loadingContent: [] as string[], error: null }

/** Performance data of one listing, for the screens that show it. */
export class ListingPerformance {
  data: object | undefined = undefined
  fetchInfo = initialFetchInfo

  constructor() {
    makeAutoObservable(this, { fetchInfo: false }, { autoBind: true, deep: false })
  }

  /** Doesn't send a request: the caller passes the data. */
  async fetchPerformance(data?: object): Promise<void> {
    if (data) this.data = data
    this.fetchInfo = { ...initialFetchInfo, isLoading: false }
  }

  clear() {
    this.data = undefined
    this.fetchInfo = initialFetchInfo
  }
}
