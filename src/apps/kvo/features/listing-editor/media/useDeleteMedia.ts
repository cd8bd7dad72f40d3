import { MediaClass } from '../../../base/constants/media'
import { useAlertDialog } from '../../../base/contexts/useAlertDialog'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { useStore } from '../../../stores/StoreProvider'
import { SaveErrorText } from '../model/failures'
import type { UploadedClass } from './mediaKinds'

const confirmationTexts = {
  [MediaClass.UploadedPhoto]: 'edit_listings.delete_photo',
  [MediaClass.UploadedFloorPlan]: 'edit_listings.delete_floor_plan',
  [MediaClass.UploadedMovie]: 'edit_listings.delete_video',
  [MediaClass.UploadedTour]: 'edit_listings.delete_virtual_tour'
} as const

/** Deletes a media item after a confirmation, and shows a message if that fails. */
export function useDeleteMedia(mediaClass: UploadedClass, isRefetched = false) {
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const showSnackbar = useShowSnackbar()
  const dialog = useAlertDialog()
  const remove = async ({ id }: { id: number }) => {
    const isDeleted = await editor.mediaDetailScreen.deleteMedia(id, mediaClass, isRefetched)
    if (!isDeleted) showSnackbar(isDeleted === undefined ? formatMessage({ id: SaveErrorText.Unknown }) : undefined)
  }
  return (medium: { id: number }) =>
    dialog.show({
      title: formatMessage({ id: confirmationTexts[mediaClass] }),
      description: formatMessage({ id: 'edit_listings.delete_for_good' }),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'common.delete' }), onPress: () => void remove(medium) }
      ]
    })
}
