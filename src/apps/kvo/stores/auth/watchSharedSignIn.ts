import { isSameAgent } from '@core/network/refreshSignIn'
import { openDefaultStore } from '@core/storage/keyValueStore'
import { scriptUpdates } from '@platform/app/scriptUpdates'
import { openProtectedStore } from '@platform/storage/protectedStore'
import type { Session } from './Session'
import { sharedSignIn } from './sharedSignIn'

/** Syncs the session with other tabs and the features shared with Sembrio. Returns a function that stops the sync. */
export function watchSharedSignIn(auth: Session, signOut: (isFromAnotherTab: boolean) => void): () => void {
  const record = sharedSignIn()
  const ownStore = openProtectedStore('async')

  const syncSignIn = (_: string, isFromAnotherTab = false) => {
    const shared = record.get()
    const { data } = auth
    if (shared?.accessToken === data?.accessToken) return
    if (!shared) signOut(isFromAnotherTab)
    else if (data && isSameAgent(data, shared)) auth.applyRefreshedTokens(shared)
    // Another agent has signed in. Once that sign-in is stored completely, reload the app to get fresh stores.
    else if (ownStore.get('auth')?.includes(shared.accessToken)) void scriptUpdates.reload()
  }
  const cleanups = [openDefaultStore().observe(syncSignIn), ownStore.observe(syncSignIn)]
  // Sync once now, because the session may have changed since the stores were restored. If both the shared session and
  // Kelvaro's own stored session are gone, the agent has signed out in another browser tab.
  const refreshError = auth.refreshFetchInfo.error
  syncSignIn('', !refreshError && !ownStore.get('auth')?.includes(auth.accessToken ?? ''))
  return () => {
    for (const cleanup of cleanups) cleanup()
  }
}
