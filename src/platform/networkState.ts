import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network'

export interface NetworkState {
  /** Null while the phone has not made up its mind. */
  isConnected: boolean | null
  isInternetReachable: boolean | null
}

const known = (state: { isConnected?: boolean; isInternetReachable?: boolean }): NetworkState => ({
  isConnected: state.isConnected ?? null,
  isInternetReachable: state.isInternetReachable ?? null
})

/** An iPhone falls silent for good once its last listener has gone. */
let isWatched = false

export const networkState = {
  fetch: async (): Promise<NetworkState> => known(await getNetworkStateAsync()),

  /** Reports the state soon, and then every change. Phones themselves report the same state again and again. */
  observe(listener: (state: NetworkState) => void): () => void {
    let last: NetworkState | undefined
    let isOver = false
    const tell = (state: NetworkState) => {
      const isSame = state.isConnected === last?.isConnected && state.isInternetReachable === last?.isInternetReachable
      if (isOver || isSame) return
      last = state
      listener(state)
    }
    const subscription = addNetworkStateListener(state => tell(known(state)))
    if (!isWatched) addNetworkStateListener(() => undefined)
    isWatched = true
    networkState.fetch().then(
      state => last ?? tell(state),
      () => undefined
    )
    return () => {
      isOver = true
      subscription.remove()
    }
  }
}
