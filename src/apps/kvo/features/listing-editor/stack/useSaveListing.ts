import { COUNTRY, Countries } from '../../../base/constants/build'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useTell } from '../../../kit/message/useTell'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { useStore } from '../../../stores/StoreProvider'
import { MAYBE_CREATED } from '../model/failures'

/** Saves the listing and says how it went. The promise fails when nothing was saved. */
export function useSaveListing() {
  const { editListing, listings, appState } = useStore()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const tell = useTell()

  const save = (onInvalid?: () => unknown, isSilent = false, onSaved?: () => unknown): Promise<void> =>
    new Promise((resolve, reject) => {
      const { listing } = editListing
      const own = getListingTitle(listing, appState.locale)
      // Elsewhere the title is the server's, and still names the former project.
      const title = (COUNTRY === Countries.Th && own) || listing.property?.name || own
      void editListing.saveListing(
        async () => {
          snackbar.show({
            message: formatMessage({ id: 'edit_listings.saved_successful' }, { listing: title }),
            actionText: formatMessage({ id: 'common.ok' })
          })
          await onSaved?.()
          setTimeout(() => {
            listings.fetchInfo.isUpdate = true
            resolve()
          })
        },
        reason => {
          tell(textOf(reason))
          reject(reason)
        },
        () => {
          tell(formatMessage({ id: 'edit_listing.fix_errors' }))
          editListing.currentScreen.showFirstError()
          onInvalid?.()
          reject()
        },
        isSilent
      )
    })

  const textOf = (reason?: string) => {
    if (reason === MAYBE_CREATED) return formatMessage({ id: MAYBE_CREATED })
    return reason?.includes('Duplicate listing detected')
      ? formatMessage({ id: 'common.error.duplicate_listing' })
      : reason
  }

  return { save }
}
