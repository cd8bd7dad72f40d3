import { isSG } from '../../base/constants/build'
import { useStore } from '../../stores/StoreProvider'

/** Whether agents are offered more for a listing that they have just posted. */
export function useUpsell() {
  const store = useStore()
  const { features, profile } = store
  const isAvailable = ({ isCommercial }: { isCommercial?: boolean }) =>
    isSG &&
    features.status.loaded &&
    !!features.data['upsell-experiment'] &&
    !profile.profileData.isCorporateAccount &&
    !isCommercial
  /** Of the listing that the service was asked about last. */
  const isEligible = (name: string) =>
    store.upsellService.productInfo.some(({ product, eligible }) => product === name && eligible === true)
  const isZephraEligible = () => isEligible('zephra')
  const isPromotedListingEligible = () => isEligible('promoted-listing')
  return {
    upsellFeatureToggle: { isAvailable },
    isZephraEligible,
    isPromotedListingEligible,
    /** Whether to open the offer for this listing, once its eligibility has been read. */
    hasOffer: (listing: { isCommercial?: boolean }) =>
      isAvailable(listing) && (isZephraEligible() || isPromotedListingEligible())
  }
}
