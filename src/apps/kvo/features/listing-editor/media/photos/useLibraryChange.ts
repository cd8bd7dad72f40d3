import { useStore } from '../../../../stores/StoreProvider'
import type { ListingMediaRecord } from '../../record/ListingRecord'
import { useTellFailure } from '../../stack/useTellFailure'

/** Saves at once which media of the library buyers see, and shows a message if that fails. */
export function useLibraryChange() {
  const { editListing: editor } = useStore()
  const tell = useTellFailure()

  const change = (update: (media: ListingMediaRecord) => Partial<ListingMediaRecord>, onSuccess?: () => void) =>
    editor.changeLibrary(
      listing => {
        listing.media = { ...listing.media, ...update(listing.media ?? {}) }
      },
      onSuccess,
      tell
    )
  return { change }
}
