import { editorOpened } from '@core/host-bridge/hostBridge'
import { TempStore } from '../../base/quotes/TempStore'
import { useListingsCreation } from './useListingsCreation'

/**
 * Returns a function that clears what either editor has kept of the last listing. An edit keeps the selected tier,
 * because the screen below may still need it. Flags that the listings screen hasn't handled yet stay, too.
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
    if (!isEdit) {
      creation.setSufficientPremiumImages(false)
      TempStore.getInstance().clearUpgrades()
    }
  }
}
