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

  observe(listener: (state: NetworkState) => void): () => void {
    const subscription = addNetworkStateListener(state => listener(known(state)))
    return () => subscription.remove()
  }
}
