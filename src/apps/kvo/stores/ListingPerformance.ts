import { makeAutoObservable } from 'mobx'

const initialFetchInfo = { isLoading: true, loadingContent: [] as string[], error: null }

export class ListingPerformance {
  data: object | undefined = undefined
  fetchInfo = initialFetchInfo

  constructor() {
    makeAutoObservable(this, { fetchInfo: false }, { autoBind: true, deep: false })
  }

  /** Stores the passed data. Despite its name, this function doesn't send a request. */
  async fetchPerformance(data?: object): Promise<void> {
    if (data) this.data = data
    this.fetchInfo = { ...initialFetchInfo, isLoading: false }
  }

  clear() {
    this.data = undefined
    this.fetchInfo = initialFetchInfo
  }
}
