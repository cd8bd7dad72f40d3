import { Keyboard } from 'react-native'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { LIST } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { NavigationService } from '../../../base/navigation/NavigationService'
import { useLeaveDialog } from '../../../kit/hooks/useLeaveDialog'
import { useShowListings } from '../../../kit/hooks/useShowListings'
import { useStore } from '../../../stores/StoreProvider'

/** Returns functions that leave the editor, and ask for confirmation if there are unsaved changes. */
export function useConfirmDismiss() {
  const { editListing: editor, listingManagementWebview } = useStore()
  const confirmLeaving = useLeaveDialog()
  const { formatMessage } = useLocalize()
  const showListings = useShowListings()

  /**
   * Calls `onConfirmed` immediately if there are no unsaved changes, or else after the agent has agreed to lose them.
   */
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
      // After creating a listing, show the list that contains it. Agents who don't find the listing would create it
      // again.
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
