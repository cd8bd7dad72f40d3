import type { AppStore } from './AppStore'

/** Reads again, without a sign of it, what the agent may do: outside the app's own screens, they may have paid for more. */
export function readRights(store: AppStore) {
  const agentId = store.auth.data?.user.agentId
  if (!agentId) return
  void store.features.refresh()
  // A form may be waiting for the answer that is on its way.
  if (!store.profile.isLoading) void store.profile.fetchProfile({ agentId })
  store.entitlementEngine.refresh()
}
