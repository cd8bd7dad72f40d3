import { useTell } from '../../../../kit/message/useTell'
import { useStore } from '../../../../stores/StoreProvider'
import type { ListingMediaRecord } from '../../record/ListingRecord'

/** Changes at once which media of the library buyers see, and says when that has failed. */
export function useLibraryChange() {
  const { editListing: editor } = useStore()
  const tell = useTell()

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
