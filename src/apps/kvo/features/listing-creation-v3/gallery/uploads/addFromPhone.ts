import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { photoLibrary } from '@platform/photos/photoLibrary'
import { Platform } from 'react-native'
import { logFailure } from '../../../../base/logging/logFailure'
import { GalleryActions } from '../../store/actions'
import type { Lcv3Store } from '../../store/Lcv3Store'
import { showErrorAlert } from '../sections/alerts'
import { addMedia } from './addMedia'
import { getRemainingSlots } from './mediaLimits'

const kinds = {
  [MediaSection.Photo]: { mediaTypes: ['images'], defaultType: 'image/jpeg' },
  [MediaSection.FloorPlan]: { mediaTypes: ['images'], defaultType: 'image/jpeg' },
  [MediaSection.Video]: { mediaTypes: ['videos'], defaultType: 'video/mp4' },
  [MediaSection.VirtualTour]: { mediaTypes: ['videos'], defaultType: 'video/mp4' }
} as const

/**
 * Counts the selections whose files the phone is still preparing: after the picker has closed, it may have to download
 * them from the cloud or convert them. Doesn't count them in browsers, which don't always report a closed picker.
 */
function countSelections(store: Lcv3Store, change: 1 | -1) {
  if (Platform.OS === 'web') return
  const selections = store.gallery.selections + change
  store.galleryDispatch({ type: GalleryActions.UpdateGallery, payload: { selections } })
}

/** Opens the file picker and adds the selected files. Browsers open the picker only right after a press. */
export async function addFromPhone(section: MediaSection, store: Lcv3Store): Promise<void> {
  const { mediaTypes, defaultType } = kinds[section]
  const limit = getRemainingSlots(section, store)
  countSelections(store, 1)
  const picked = await photoLibrary
    .pick({ mediaTypes: [...mediaTypes], limit })
    .catch(error => logFailure('Error while picking media', error))
  // Picking fails if an original can't be downloaded from the cloud, or the phone is out of space.
  if (!picked) showErrorAlert(store, 'errors.could_not_upload')
  const files = new Map(picked?.media.map(each => [each.uri, each]))
  const items = [...files.values()].map(({ uri, fileName, mimeType = defaultType, fileSize: size }) => ({
    mediaFile: { uri, name: fileName, type: mimeType, size }
  }))
  const adding = items.length > 0 && addMedia(section, items, store, picked?.leftOut)
  countSelections(store, -1)
  await adding
}
