import { useGlobalSnackbar } from '../../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { useStore } from '../../../../stores/StoreProvider'
import type { ListingMediaRecord } from '../../record/ListingRecord'

/** Changes at once which media of the library buyers see, and says when that has failed. */
export function useLibraryChange() {
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()

  const change = (update: (media: ListingMediaRecord) => Partial<ListingMediaRecord>, onSuccess?: () => void) =>
    editor.changeLibrary(
      listing => {
        listing.media = { ...listing.media, ...update(listing.media ?? {}) }
      },
      onSuccess,
      reason =>
        snackbar.show({
          message: reason || formatMessage({ id: 'common.unexpected_error' }),
          actionText: formatMessage({ id: 'outage.btn.dismiss' })
        })
    )
  return { change }
}
