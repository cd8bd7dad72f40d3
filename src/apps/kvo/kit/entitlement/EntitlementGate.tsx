import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import type { EntitlementProductKey } from '../../base/constants/entitlements'
import { useEntitlement } from './useEntitlement'

interface EntitlementGateProps {
  productKey: EntitlementProductKey
  featureKey: string
  children?: ReactNode
  /** Shown to agents who may not use the feature. */
  fallback?: ReactNode
}

export const EntitlementGate = observer(({ productKey, featureKey, children, fallback }: EntitlementGateProps) => {
  const { hasEntitlement } = useEntitlement()
  return hasEntitlement(productKey, featureKey) ? children : fallback
})
