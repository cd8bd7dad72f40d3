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

export const networkState = {
  fetch: async (): Promise<NetworkState> => known(await getNetworkStateAsync()),

  /** Reports the state soon, and then every change. */
  observe(listener: (state: NetworkState) => void): () => void {
    let isFresh = false
    const subscription = addNetworkStateListener(state => {
      isFresh = true
      listener(known(state))
    })
    networkState.fetch().then(
      state => !isFresh && listener(state),
      () => undefined
    )
    return () => {
      isFresh = true
      subscription.remove()
    }
  }
}
