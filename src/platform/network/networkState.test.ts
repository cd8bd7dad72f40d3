import { addNetworkStateListener, type NetworkState } from 'expo-network'
import { networkState } from './networkState'

jest.mock('expo-network', () => ({
  addNetworkStateListener: jest.fn(() => ({ remove: () => undefined })),
  getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true })
}))

test('ignores a state that the phone reports again', async () => {
  const reported: (boolean | null)[] = []
  networkState.observe(({ isConnected }) => reported.push(isConnected))
  await new Promise(process.nextTick)
  const report = jest.mocked(addNetworkStateListener).mock.calls[0]![0] as (state: NetworkState) => void
  for (const isConnected of [true, true, false, false, true]) report({ isConnected, isInternetReachable: isConnected })
  expect(reported).toEqual([true, false, true])
})
