import { makeAutoObservable, observable } from 'mobx'

const atFirst = { isLoading: true, loadingContent: [] as string[], error: null }

/** Holds the figures of one listing for the screens that show them. */
export class ListingPerformance {
  data: object | undefined = undefined
  fetchInfo = atFirst

  constructor() {
    makeAutoObservable(this, { data: observable.ref, fetchInfo: false }, { autoBind: true })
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
