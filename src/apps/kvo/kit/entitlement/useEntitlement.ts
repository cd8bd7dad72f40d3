import { useMemo } from 'react'
import type { EntitlementProductKey } from '../../base/constants/entitlements'
import { useStore } from '../../stores/StoreProvider'

/**
 * Returns functions that check which features the agent may use. If entitlements are switched off, all features are
 * allowed.
 */
export function useEntitlement() {
  const engine = useStore().entitlementEngine
  const isOn = engine.isDorvelleAppEntitlementEnabled
  return useMemo(() => {
    const grantsOf = (product: EntitlementProductKey) => engine.entitlements[product]
    const featuresOf = (product: EntitlementProductKey, isMatch: (isGranted: boolean) => boolean) =>
      Object.entries(grantsOf(product) ?? {}).flatMap(([feature, isGranted]) => (isMatch(isGranted) ? [feature] : []))
    return {
      hasEntitlement: (product: EntitlementProductKey, feature: string): boolean =>
        !isOn || Boolean(grantsOf(product)?.[feature]),
      getEnabledEntitlements: (product: EntitlementProductKey) =>
        featuresOf(product, isGranted => !isOn || isGranted === true),
      getNonEnabledEntitlements: (product: EntitlementProductKey) =>
        featuresOf(product, isGranted => isOn && isGranted === false)
    }
  }, [engine, isOn])
}
