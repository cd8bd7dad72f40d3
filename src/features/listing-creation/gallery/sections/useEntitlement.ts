import { useAtomValue } from 'jotai'
import { type ListingCreationFeatureKey, listingCreationEntitlementsAtom } from '../../posting/rights/rightsAtoms'

/** Tells what the agent's package allows in this flow. Nothing, while that is not known. */
export function useEntitlement() {
  const listingCreationEntitlements = useAtomValue(listingCreationEntitlementsAtom)
  return {
    listingCreationEntitlements,
    hasEntitlement: (feature: ListingCreationFeatureKey) => Boolean(listingCreationEntitlements?.features?.[feature])
  }
}
