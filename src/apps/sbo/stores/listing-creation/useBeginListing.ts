import { editorOpenings } from '@core/host-bridge/hostBridge'
import { TempStore } from '../../base/quotes/TempStore'
import { useListingsCreation } from './useListingsCreation'

/**
 * Empties what either editor has left of the last listing. An edit keeps the chosen tier: the screen on which it was
 * chosen may lie beneath. What the listings have still to hear of stays.
 */
export function useBeginListing() {
  const creation = useListingsCreation()
  return (isEdit: boolean) => {
    editorOpenings.next()
    creation.clearListing(isEdit)
    creation.setRotatedMedia(undefined)
    creation.setAccountExpired(false)
    creation.setSubmittingLoading(false)
    creation.setListingStatus(undefined)
    creation.setOpening({})
    if (!isEdit) {
      creation.setSufficientPremiumImages(false)
      TempStore.getInstance().clearUpgrades()
    }
  }
}
