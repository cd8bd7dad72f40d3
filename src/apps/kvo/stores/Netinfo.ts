import { makeAutoObservable } from 'mobx'

/** The offline snackbar, and the requests that the agent can retry with it. */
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

  /** Removes a request that no longer needs a retry. Hides the snackbar if no other requests are left. */
  hideSnackbar(retryId: string) {
    this.pendingRetries.delete(retryId)
    // Keep the snackbar while other requests are left, because they can only be retried from there.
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
