import type { AppState } from '../../stores/AppState'
import type { Auth } from '../../stores/auth/Auth'
import type { Netinfo } from '../../stores/Netinfo'

interface NetworkStores {
  auth: Auth
  appState: AppState
  netinfo: Netinfo
}

let current: NetworkStores

/** The stores that requests depend on. They send requests themselves, so the root store hands them in. */
export const stores = (): NetworkStores => current

export function connectNetwork(root: NetworkStores): void {
  current = root
}
