/** What requests need to know of the sign-in. */
export interface SignInState {
  readonly accessToken?: string
  /** Another number whenever somebody signs in or out. */
  readonly turn: number
  /** The token that follows on an expired one; nothing when there is none. */
  waitForToken(expired?: string): Promise<string | undefined>
  /** For a sign-in that is over by its date: completes once there is a new one, or nobody should wait any longer. */
  renewAhead(): Promise<unknown> | undefined
}

interface NetworkStores {
  auth: SignInState
  appState: { readonly locale: string; isLoading: boolean }
  /** Offers requests again that could not be sent. */
  netinfo: {
    readonly pendingRetries: Map<string, () => void>
    showSnackbar(): void
    hideSnackbar(retryId: string): void
  }
}

let current: NetworkStores

/** The stores that requests depend on. They send requests themselves, so the root store hands them in. */
export const stores = (): NetworkStores => current

export function connectNetwork(root: NetworkStores): void {
  current = root
}
