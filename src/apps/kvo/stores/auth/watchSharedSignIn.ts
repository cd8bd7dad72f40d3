import { isSameAgent } from '@core/network/refreshSignIn'
import { openDefaultStore } from '@core/storage/keyValueStore'
import { openProtectedStore } from '@platform/protectedStore'
import { scriptUpdates } from '@platform/scriptUpdates'
import type { Session } from './Session'
import { sharedSignIn } from './sharedSignIn'

/** Follows sign-ins and sign-outs of the shared packages and other tabs. Returns a function that stops this. */
export function watchSharedSignIn(auth: Session, signOut: (isFromAnotherTab: boolean) => void): () => void {
  const record = sharedSignIn()
  const ownStore = openProtectedStore('async')

  const syncSignIn = (_: string, isFromAnotherTab = false) => {
    const shared = record.get()
    const { data } = auth
    if (shared?.accessToken === data?.accessToken) return
    if (!shared) signOut(isFromAnotherTab)
    else if (data && isSameAgent(data, shared)) auth.applyRefreshedTokens(shared)
    // Another agent's stores need a fresh start, and that needs the whole record.
    else if (ownStore.get('auth')?.includes(shared.accessToken)) void scriptUpdates.reload()
  }
  const cleanups = [openDefaultStore().observe(syncSignIn), ownStore.observe(syncSignIn)]
  // The sign-in may have changed since the stores were restored. A tab that signs out also removes this flavour's
  // record.
  const refreshError = auth.refreshFetchInfo.error
  syncSignIn('', !refreshError && !ownStore.get('auth')?.includes(auth.accessToken ?? ''))
  return () => {
    for (const cleanup of cleanups) cleanup()
  }
}
