import { useStore } from '../../../../stores/StoreProvider'
import type { ListingMediaRecord } from '../../record/ListingRecord'
import { useShowSaveError } from '../../stack/useShowSaveError'

/**
 * Returns a function that changes the selection of library media and saves it immediately. Shows a message if that
 * fails.
 */
export function useLibraryChange() {
  const { editListing: editor } = useStore()
  const showSaveError = useShowSaveError()

  const change = (update: (media: ListingMediaRecord) => Partial<ListingMediaRecord>, onSuccess?: () => void) =>
    editor.changeLibrary(
      listing => {
        listing.media = { ...listing.media, ...update(listing.media ?? {}) }
      },
      onSuccess,
      showSaveError
    )
  return { change }
}
