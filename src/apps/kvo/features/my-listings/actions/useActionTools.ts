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
import { useTell } from '../../../kit/message/useTell'
import { originOf } from '../../../stores/credits/originOf'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { useListingSheets } from '../list/ListingSheets'

/** The listing that is acted on, and what its card wants to know of it. */
export interface ActedOn {
  listing: Listing
  /** It was deleted, or is off the market. */
  onRemoved?: () => void
  isExpanded?: boolean
  setListCardExpanded?: (isExpanded: boolean) => void
  /** Proposes more for a draft that was just published, in Singapore. */
  checkUpsell?: (listing: Listing) => void
}

/** What the actions work with. They belong to the screen: a card may be gone before the answer has come. */
export function useActionTools() {
  const store = useStore()
  const { formatMessage, locale } = useLocalize()
  const snackbar = useGlobalSnackbar()

  return {
    store,
    formatMessage,
    locale,
    snackbar,
    say: useTell(),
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
