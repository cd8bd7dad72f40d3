import { Keyboard } from 'react-native'
import { LIST } from '../../../base/constants/screenNames'
import { useAlertDialog } from '../../../base/contexts/useAlertDialog'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { NavigationService } from '../../../base/navigation/NavigationService'
import { useStore } from '../../../stores/StoreProvider'

/** The ways out of the editor: each asks first while something is unsaved. */
export function useConfirmDismiss() {
  const { editListing: editor, listingManagementWebview } = useStore()
  const { formatMessage } = useLocalize()
  const dialog = useAlertDialog()

  /** Calls back at once, or when the agent gives up what is unsaved. */
  const confirm = (onConfirmed: () => unknown) => {
    const { opening } = editor
    Keyboard.dismiss()
    if (opening.isGivenUp || !editor.hasUnsavedData) return onConfirmed()
    dialog.show({
      title: formatMessage({ id: 'edit_listings.cancel_dialog_title' }),
      description: formatMessage({ id: 'edit_listings.cancel_dialog_description' }),
      buttons: [
        { text: formatMessage({ id: 'common.no.thanks' }) },
        {
          text: formatMessage({ id: 'common.yes.cancel.it' }),
          onPress: () => {
            opening.isGivenUp = true
            onConfirmed()
          }
        }
      ]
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
