import { makeAutoObservable } from 'mobx'

/** The snackbar of a phone without network, and the requests that wait for the agent to send them again. */
export class Netinfo {
  isSnackbarVisible = false
  isRefreshCTAVisible = true
  pendingRetries = new Map<string, () => void>()

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  showSnackbar() {
    this.isSnackbarVisible = true
  }

  /** The request of this id got through, or is not wanted any more. */
  hideSnackbar(retryId: string) {
    this.pendingRetries.delete(retryId)
    // Others still wait, and could not be sent again without it.
    if (this.pendingRetries.size === 0) this.isSnackbarVisible = false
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
