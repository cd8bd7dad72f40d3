import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network'

export interface NetworkState {
  /** `null` while the phone doesn't know yet. */
  isConnected: boolean | null
  isInternetReachable: boolean | null
}

const withoutUndefined = (state: { isConnected?: boolean; isInternetReachable?: boolean }): NetworkState => ({
  isConnected: state.isConnected ?? null,
  isInternetReachable: state.isInternetReachable ?? null
})

/**
 * Whether the permanent listener has been added. Without it, an iPhone never reports changes again after all other
 * listeners have been removed.
 */
let isWatched = false

export const networkState = {
  fetch: async (): Promise<NetworkState> => withoutUndefined(await getNetworkStateAsync()),

  /** Reports the current state asynchronously, then every change. Skips repeated reports of the same state. */
  observe(listener: (state: NetworkState) => void): () => void {
    let last: NetworkState | undefined
    let isStopped = false
    const report = (state: NetworkState) => {
      const isSame = state.isConnected === last?.isConnected && state.isInternetReachable === last?.isInternetReachable
      if (isStopped || isSame) return
      last = state
      listener(state)
    }
    const subscription = addNetworkStateListener(state => report(withoutUndefined(state)))
    if (!isWatched) addNetworkStateListener(() => undefined)
    isWatched = true
    networkState.fetch().then(
      state => last ?? report(state),
      () => undefined
    )
    return () => {
      isStopped = true
      subscription.remove()
    }
  }
}
