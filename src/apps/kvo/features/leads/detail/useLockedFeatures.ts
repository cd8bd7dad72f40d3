import { useEffect, useState } from 'react'
import { EntitlementProductKey } from '../../../base/constants/entitlements'
import { useEntitlement } from '../../../kit/entitlement/useEntitlement'
import { useStore } from '../../../stores/StoreProvider'

const { LeadManagement } = EntitlementProductKey

/** Returns the lead features that the agent's subscription package lacks. Empty until the package has loaded. */
export function useLockedFeatures(): string[] {
  const { entitlementEngine } = useStore()
  const { getNonEnabledEntitlements } = useEntitlement()
  const [areEntitlementsLoaded, setEntitlementsLoaded] = useState(false)
  useEffect(() => {
    let isCurrent = true
    void entitlementEngine
      .fetchEntitlementRules(LeadManagement)
      .then(grants => isCurrent && setEntitlementsLoaded(grants !== undefined))
    return () => {
      isCurrent = false
    }
  }, [entitlementEngine])
  return areEntitlementsLoaded ? getNonEnabledEntitlements(LeadManagement) : []
}
