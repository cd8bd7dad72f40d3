import type { AppStore } from './AppStore'

/**
 * Silently reloads what the agent may do, because they may have paid for more outside the app's own screens. Resolves
 * to whether all of it was loaded.
 */
export async function reloadEntitlements({ auth, features, profile, entitlementEngine }: AppStore): Promise<boolean> {
  const agentId = auth.data?.user.agentId
  if (!agentId) return false
  const results = await Promise.all([
    features.refresh(),
    // Don't replace a request that is already running: a form may be waiting for it.
    profile.isLoading || profile.fetchProfile({ agentId }),
    entitlementEngine.refresh()
  ])
  return results.every(Boolean)
}
