import type { AppStore } from './AppStore'

/**
 * Reads again, without a sign of it, what the agent may do: outside the app's own screens, they may have paid for more.
 * Tells whether all of it was read.
 */
export async function readRights({ auth, features, profile, entitlementEngine }: AppStore): Promise<boolean> {
  const agentId = auth.data?.user.agentId
  if (!agentId) return false
  const areRead = await Promise.all([
    features.refresh(),
    // A form may be waiting for the answer that is on its way.
    profile.isLoading || profile.fetchProfile({ agentId }),
    entitlementEngine.refresh()
  ])
  return areRead.every(Boolean)
}
