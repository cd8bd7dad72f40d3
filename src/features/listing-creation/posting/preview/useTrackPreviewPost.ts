import { BuildProfile } from '@platform/build/BuildProfile'
import { atom, useSetAtom } from 'jotai'
import { currentUserAtom } from '../../flow/accountAtoms'
import { listingAtom } from '../../flow/draftAtoms'
import { getUapAnalyticsPayload, toUapCreditType, uapAnalyticsAction } from '../../flow/uapAnalytics'
import { useFlowTracker } from '../../flow/useFlowTracker'
import { type ListingActionDetails, totalCostOf } from './actionAtoms'

const propertiesAtom = atom(null, (get, _set, details: ListingActionDetails) => {
  const user = get(currentUserAtom)
  const draft = get(listingAtom)
  const own = BuildProfile.select({ sembrio: 'sbo', default: 'kvo' })
  const street = [draft?.streetNumber, draft?.streetName].filter(Boolean).join(' ')
  return {
    ...getUapAnalyticsPayload(user),
    agent_status_type: user?.overlappedUserId ? 'overlap' : own,
    no_of_photos: draft?.mediaListing?.length ?? 0,
    no_of_videos: draft?.mediaListingVideos?.length ?? 0,
    property_name: draft?.propertyName,
    address: street || draft?.street || draft?.locationText,
    credit_type: toUapCreditType(details.currencyTypeCode),
    credit_value: totalCostOf(details)
  }
})

/** Returns a function that tracks a press on the post button, even if the agent then doesn't confirm the post. */
export function useTrackPreviewPost() {
  const track = useFlowTracker()
  const propertiesOf = useSetAtom(propertiesAtom)
  return (details: ListingActionDetails) => track(uapAnalyticsAction.previewClickPost, propertiesOf(details))
}
