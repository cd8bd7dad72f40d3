/** The part of the auth store that requests need. */
export interface SignInState {
  readonly accessToken?: string
  /** Changes whenever somebody signs in or out. */
  readonly signInCount: number
  /** Resolves to the token that replaces an expired one, or to undefined if there is no new token. */
  waitForToken(expired?: string): Promise<string | undefined>
  /** If the token has expired, resolves once there is a new one, but waits only a few seconds. */
  refreshExpiredToken(): Promise<unknown> | undefined
}

interface NetworkStores {
  auth: SignInState
  appState: { readonly locale: string; isLoading: boolean }
  /** Lets the agent retry requests that failed offline. */
  netinfo: {
    readonly pendingRetries: Map<string, () => void>
    showSnackbar(): void
    hideSnackbar(retryId: string): void
  }
}

let current: NetworkStores

/** The stores that requests need. The root store passes them in, because importing them here would be circular. */
export const stores = (): NetworkStores => current

export function connectNetwork(root: NetworkStores): void {
  current = root
}
