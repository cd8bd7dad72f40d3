import { useEffect } from 'react'
import { networkState } from './networkState'

/** Calls `act` as soon as the device is online, and again whenever the connection returns. */
export function useWhenOnline(act: () => unknown) {
  useEffect(() => networkState.observe(({ isConnected }) => void (isConnected && act())), [act])
}
