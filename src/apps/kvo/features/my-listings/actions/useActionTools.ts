import { useNavigation } from '@react-navigation/native'
import { useAlertDialog } from '../../../base/contexts/useAlertDialog'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useConditionalNavigationToCreateListing } from '../../../kit/create-listing/useConditionalNavigationToCreateListing'
import { useFaUtils } from '../../../kit/hooks/useFaUtils'
import {
  usePublishListingConfirmationAlert,
  useReactivateListingConfirmationAlert,
  useRepostListingConfirmationAlert
} from '../../../kit/listing-actions/confirmations'
import { useAdProductsOptions } from '../../../kit/listing-actions/useAdProductsOptions'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { originOf } from '../../../stores/credits/originOf'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { useListingSheets } from '../list/ListingSheets'

/** The listing to act on, and the callbacks of its card. */
export interface ActionTarget {
  listing: Listing
  /** Called after the listing has been deleted or taken off the market. */
  onRemoved?: () => void
  isExpanded?: boolean
  setListCardExpanded?: (isExpanded: boolean) => void
  /** Called after a draft has been published in Singapore, to offer ad products. */
  checkUpsell?: (listing: Listing) => void
}

/**
 * Returns the stores, dialogs and other helpers that listing actions use. Call this in the screen, because a card may
 * unmount before a response arrives.
 */
export function useActionTools() {
  const store = useStore()
  const { formatMessage, locale } = useLocalize()
  const snackbar = useGlobalSnackbar()

  return {
    store,
    formatMessage,
    locale,
    snackbar,
    showSnackbar: useShowSnackbar(),
    dialog: useAlertDialog(),
    navigation: useNavigation<ScreenNavigation>(),
    analytics: useAnalytics(),
    sheets: useListingSheets(),
    editor: useConditionalNavigationToCreateListing(),
    confirmPublishing: usePublishListingConfirmationAlert().show,
    confirmReactivation: useReactivateListingConfirmationAlert().show,
    confirmRepost: useRepostListingConfirmationAlert().show,
    repost: useAdProductsOptions().repost,
    fetchFaData: useFaUtils().fetchFaData,
    origin: () => originOf('listing', store.listings.isDisplayedListingFromNotification)
  }
}

export type ActionTools = ReturnType<typeof useActionTools>
