import type { MediaClass } from '../../../base/constants/media'
import { useStore } from '../../../stores/StoreProvider'
import { getMediaFieldName } from '../model/mediaOf'
import { Screen } from '../model/Screen'
import type { ListingMediaRecord, ListingRecord } from '../record/ListingRecord'

/** Adds an uploaded media item to the listing, while others may still be uploading. */
export function useUpdateMediaAfterUpload() {
  const { editListing: editor } = useStore()

  const updateMediaAfterUpload = (
    { media: fetched = {} }: ListingRecord,
    entry: string | { id: string },
    mediaClass: MediaClass,
    newId: number
  ) => {
    const name = getMediaFieldName(mediaClass)
    if (!name) return
    editor.getScreen(Screen.Media).removeMediaFromUploadQueue(entry, mediaClass)
    const merge = (media: ListingMediaRecord): Partial<ListingMediaRecord> => {
      const [theirs, own] = [fetched[name] ?? [], media[name]]
      const isKnown = ({ id }: { id: number }) => id === newId || own?.some(each => each.id === id)
      // Leave out the response's other new media, because each of them is added when its own upload ends.
      const list = own && theirs.length > own.length ? theirs.filter(isKnown) : theirs
      return { [name]: list, cover: fetched.cover }
    }
    editor.updateMedia(merge)
    editor.updatePropertyUnit()
  }
  return { updateMediaAfterUpload }
}
