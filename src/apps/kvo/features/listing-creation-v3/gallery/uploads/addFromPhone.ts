import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { photoLibrary } from '@platform/photoLibrary'
import { logFailure } from '../../../../base/logging/logFailure'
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

/** Opens the file picker and adds the selected files. Browsers open the picker only right after a press. */
export async function addFromPhone(section: MediaSection, store: Lcv3Store): Promise<void> {
  const { mediaTypes, defaultType } = kinds[section]
  const limit = getRemainingSlots(section, store)
  const picked = await photoLibrary
    .pick({ mediaTypes: [...mediaTypes], limit })
    .catch(error => logFailure('Error while picking media', error))
  // Picking fails if an original can't be downloaded from the cloud, or the phone is out of space.
  if (!picked) return showErrorAlert(store, 'errors.could_not_upload')
  const files = new Map(picked.media.map(each => [each.uri, each]))
  const items = [...files.values()].map(({ uri, fileName, mimeType = defaultType, fileSize: size }) => ({
    mediaFile: { uri, name: fileName, type: mimeType, size }
  }))
  if (items.length > 0) await addMedia(section, items, store, picked.leftOut)
}
