/** Only phones report `null`. */
type NetworkState = Record<'isConnected' | 'isInternetReachable', boolean | null>

const current = (): NetworkState => ({ isConnected: navigator.onLine, isInternetReachable: navigator.onLine })

export const networkState = {
  fetch: async (): Promise<NetworkState> => current(),

  /** Reports the current state asynchronously, then every change. */
  observe(listener: (state: NetworkState) => void): () => void {
    const changes = new AbortController()
    const report = () => changes.signal.aborted || listener(current())
    for (const change of ['online', 'offline']) addEventListener(change, report, { signal: changes.signal })
    queueMicrotask(report)
    return () => changes.abort()
  }
}
