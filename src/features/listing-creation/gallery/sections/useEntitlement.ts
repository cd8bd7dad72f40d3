import { useAtomValue } from 'jotai'
import { type ListingCreationFeatureKey, listingCreationEntitlementsAtom } from '../../posting/rights/rightsAtoms'

/** Returns what the agent's package allows in this flow. Until that is known, no feature is allowed. */
export function useEntitlement() {
  const listingCreationEntitlements = useAtomValue(listingCreationEntitlementsAtom)
  return {
    listingCreationEntitlements,
    hasEntitlement: (feature: ListingCreationFeatureKey) => Boolean(listingCreationEntitlements?.features?.[feature])
  }
}
