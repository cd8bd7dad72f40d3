import { useAtomValue } from 'jotai'
import { type ListingCreationFeatureKey, listingCreationEntitlementsAtom } from '../../posting/rights/rightsAtoms'

/**
 * Returns the editor features that the agent's subscription package includes. No feature is available until the package
 * has loaded.
 */
export function useEntitlement() {
  const listingCreationEntitlements = useAtomValue(listingCreationEntitlementsAtom)
  return {
    listingCreationEntitlements,
    hasEntitlement: (feature: ListingCreationFeatureKey) => Boolean(listingCreationEntitlements?.features?.[feature])
  }
}
