import { editorOpened } from '@core/host-bridge/hostBridge'
import { TempStore } from '../../base/quotes/TempStore'
import { useListingsCreation } from './useListingsCreation'

/**
 * Returns a function that clears the state of the last listing before the listing editors open another one. Keeps flags
 * that the listings screen hasn't handled yet. An edit also keeps the selected tier, which the screen below may still
 * need.
 */
export function useBeginListing() {
  const creation = useListingsCreation()
  return (isEdit: boolean) => {
    editorOpened.next()
    creation.clearListing(isEdit)
    creation.setRotatedMedia(undefined)
    creation.setAccountExpired(false)
    creation.setSubmittingLoading(false)
    creation.setListingStatus(undefined)
    creation.setOpening({})
    creation.setPickCount(0)
    if (!isEdit) {
      creation.setSufficientPremiumImages(false)
      TempStore.getInstance().clearUpgrades()
    }
  }
}
