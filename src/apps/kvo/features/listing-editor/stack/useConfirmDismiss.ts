import { Keyboard } from 'react-native'
import { LIST } from '../../../base/constants/screenNames'
import { NavigationService } from '../../../base/navigation/NavigationService'
import { useLeaveDialog } from '../../../kit/hooks/useLeaveDialog'
import { useStore } from '../../../stores/StoreProvider'

/** The ways out of the editor: each asks first while something is unsaved. */
export function useConfirmDismiss() {
  const { editListing: editor, listingManagementWebview } = useStore()
  const ask = useLeaveDialog()

  /** Calls back at once, or when the agent gives up what is unsaved. */
  const confirm = (onConfirmed: () => unknown) => {
    const { opening } = editor
    Keyboard.dismiss()
    if (opening.isGivenUp || !editor.hasUnsavedData) return onConfirmed()
    ask(() => {
      opening.isGivenUp = true
      onConfirmed()
    })
  }

  /** Goes to the agent’s listings. The editor is emptied when its screens have gone. */
  const dismiss = () =>
    confirm(() => {
      const { id, statusCode } = editor.listing
      listingManagementWebview.setListingFilters({
        listingId: id === undefined ? undefined : String(id),
        listingStatus: statusCode ?? null
      })
      NavigationService.navigate(LIST)
    })

  return { confirm, dismiss }
}
