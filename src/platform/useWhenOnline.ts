import { useEffect } from 'react'
import { networkState } from './networkState'

/** Calls `act` as soon as there is a connection, and each time that it is back. */
export function useWhenOnline(act: () => unknown) {
  useEffect(() => networkState.observe(({ isConnected }) => void (isConnected && act())), [act])
}
