import type { AppStore } from './AppStore'

/**
 * Silently reloads the agent's feature flags, profile and entitlements, because they change if the agent upgrades
 * outside the app's native screens. Resolves to whether everything was loaded.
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
