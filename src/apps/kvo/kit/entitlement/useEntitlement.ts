import { useMemo } from 'react'
import type { EntitlementProductKey } from '../../base/constants/entitlements'
import { useStore } from '../../stores/StoreProvider'

/** Checks which of a product's features the agent may use: all of them while entitlements are switched off. */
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
