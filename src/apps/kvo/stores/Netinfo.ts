import { makeAutoObservable, observable } from 'mobx'

/** The snackbar of a phone without network, and the requests that wait for the agent to send them again. */
export class Netinfo {
  isSnackbarVisible = false
  isRefreshCTAVisible = true
  pendingRetries = new Map<string, () => void>()

  constructor() {
    makeAutoObservable(this, { pendingRetries: observable.ref }, { autoBind: true })
  }

  showSnackbar() {
    this.isSnackbarVisible = true
  }

  /** The request of this id got through, or is not wanted any more. */
  hideSnackbar(retryId: string) {
    this.isSnackbarVisible = false
    this.pendingRetries.delete(retryId)
  }

  retry() {
    const requests = [...this.pendingRetries.values()]
    this.clear()
    for (const request of requests) request()
  }

  clear() {
    this.isSnackbarVisible = false
    this.pendingRetries.clear()
  }
}
