import { isSG } from '../../base/constants/build'
import { useStore } from '../../stores/StoreProvider'

/** Whether agents are offered more for a listing that they have just posted. For components that observe the stores. */
export function useUpsell() {
  const store = useStore()
  const { features, profile } = store
  const isOffered =
    isSG && features.status.loaded && !!features.data['upsell-experiment'] && !profile.profileData.isCorporateAccount
  /** Of the listing that the service was asked about last. */
  const isEligible = (name: string) =>
    store.upsellService.productInfo.some(({ product, eligible }) => product === name && eligible === true)
  return {
    upsellFeatureToggle: { isAvailable: (listing: { isCommercial?: boolean }) => isOffered && !listing.isCommercial },
    isZephraEligible: () => isEligible('zephra'),
    isPromotedListingEligible: () => isEligible('promoted-listing')
  }
}
