import { Keyboard } from 'react-native'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { LIST } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { NavigationService } from '../../../base/navigation/NavigationService'
import { useLeaveDialog } from '../../../kit/hooks/useLeaveDialog'
import { useShowListings } from '../../../kit/hooks/useShowListings'
import { useStore } from '../../../stores/StoreProvider'

/** Ways to leave the editor, which ask for confirmation if there are unsaved changes. */
export function useConfirmDismiss() {
  const { editListing: editor, listingManagementWebview } = useStore()
  const confirmLeaving = useLeaveDialog()
  const { formatMessage } = useLocalize()
  const showListings = useShowListings()

  /** Calls back at once, or after the agent has agreed to lose unsaved changes. */
  const confirm = (onConfirmed: () => unknown) => {
    const { session } = editor
    Keyboard.dismiss()
    if (session.canDiscardChanges || !editor.hasUnsavedData) return onConfirmed()
    const discard = () => {
      session.canDiscardChanges = true
      onConfirmed()
    }
    const draftWarning = {
      title: formatMessage({ id: 'edit_listings.maybe_created' }),
      description: formatMessage({ id: 'edit_listings.leave_maybe_created' })
    }
    confirmLeaving(discard, session.mayBeCreated ? draftWarning : undefined)
  }

  /** Goes to the agent's listings. The editor is cleared when its screens unmount. */
  const dismiss = () =>
    confirm(() => {
      const { listing, session } = editor
      const { id, statusCode } = listing
      // Show where a new listing is, because agents who don't find it create it again.
      if (!session.params.listing && (id || session.mayBeCreated)) {
        return showListings(statusCode ?? ListingStatusCodes.Draft)
      }
      listingManagementWebview.setListingFilters({
        listingId: id === undefined ? undefined : String(id),
        listingStatus: statusCode ?? null
      })
      NavigationService.navigate(LIST)
    })

  return { confirm, dismiss }
}
