import { makeAutoObservable } from 'mobx'

const atFirst = { isLoading: true, loadingContent: [] as string[], error: null }

/** Holds the figures of one listing for the screens that show them. */
export class ListingPerformance {
  data: object | undefined = undefined
  fetchInfo = atFirst

  constructor() {
    makeAutoObservable(this, { fetchInfo: false }, { autoBind: true, deep: false })
  }

  /** The caller brings the figures. */
  async fetchPerformance(figures?: object): Promise<void> {
    if (figures) this.data = figures
    this.fetchInfo = { ...atFirst, isLoading: false }
  }

  clear() {
    this.data = undefined
    this.fetchInfo = atFirst
  }
}
