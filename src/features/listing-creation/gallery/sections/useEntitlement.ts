import { useAtomValue } from 'jotai'
import { type ListingCreationFeatureKey, listingCreationEntitlementsAtom } from '../../posting/rights/rightsAtoms'

/** Returns what the agent's package allows in this editor. Until that has loaded, no feature is allowed. */
export function useEntitlement() {
  const listingCreationEntitlements = useAtomValue(listingCreationEntitlementsAtom)
  return {
    listingCreationEntitlements,
    hasEntitlement: (feature: ListingCreationFeatureKey) => Boolean(listingCreationEntitlements?.features?.[feature])
  }
}
