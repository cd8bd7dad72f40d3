import { fileSize } from '@platform/files/localFiles'
import { type PickedMedia, photoLibrary } from '@platform/photos/photoLibrary'
import { Platform } from 'react-native'
import { showAlert } from '../../../base/dialogs/showAlert'
import { CrashReporter } from '../../../base/services/CrashReporter'
import { translate } from '../../../base/texts/translate'
import { type MediaItem, type MediaSection, UPLOAD_STATUS } from '../../../stores/listing-creation/ListingMedia'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { EQ_IMAGE_ASPECT_RATIO, limits } from './limits'
import { newKey } from './mediaItems'

/** Compression quality of photos from the phone's library, from 0 to 1. */
const QUALITY = 0.8

type NewImage = Pick<MediaItem, 'path' | 'width' | 'height'>

export const showMediaError = (message: string) =>
  showAlert(translate('error_title_sorry'), message, [{ text: translate('ok') }], { cancelable: false })

const sizeOf = async ({ uri, fileSize: size }: PickedMedia) => size || (await fileSize({ uri }).catch(() => 0))

/** Lists of photos, and functions that change them. `useUploads` uploads the photos. */
export function usePhotoUtils() {
  const creation = useListingsCreation()
  const setters = {
    propertyPhoto: creation.setPropertyPhotos,
    floorplan: creation.setFloorPlanPhotos,
    '360Photo': creation.setEquirectangularImages
  }
  const itemsOf = (section: MediaSection): readonly MediaItem[] =>
    ({
      propertyPhoto: creation.propertyPhotos,
      floorplan: creation.floorPlanPhotos,
      '360Photo': creation.equirectangularImages
    })[section]

  const changeImage = (section: MediaSection, key: string, change: Partial<MediaItem>) =>
    setters[section](items => items.map(item => (item.key === key ? { ...item, ...change } : item)))

  /** Adds all photos, or none if there are too many. */
  function addImages(section: MediaSection, images: readonly NewImage[]) {
    const { count } = limits[section]
    if (itemsOf(section).length + images.length > count) {
      return showMediaError(translate('media_dialog_error', { maxNumber: count }))
    }
    const added = images.map(
      ({ path, width, height }): MediaItem => ({ key: newKey(), status: UPLOAD_STATUS.uploading, path, width, height })
    )
    setters[section](items => [...items, ...added])
  }

  /** Lets the agent pick photos. Call this right after a press, because browsers only open a file picker then. */
  async function pickImages(section: MediaSection) {
    const { count, size, is360 } = limits[section]
    const { opening } = creation
    // The agent may leave while the phone compresses the photos, and edit another listing.
    const isStillOpen = () => creation.opening === opening
    // On phones, the photos are still being compressed after the picker has closed. Meanwhile, the agent may open it
    // again, so count the selections. Don't count them in browsers, which don't always report a closed picker.
    const countPick = (change: 1 | -1) => Platform.OS !== 'web' && creation.setPickCount(count => count + change)
    countPick(1)
    try {
      const { media, leftOut } = await photoLibrary.pick({ limit: count - itemsOf(section).length, quality: QUALITY })
      if (leftOut > 0) return showMediaError(translate('media_dialog_error', { maxNumber: count }))
      const sizes = await Promise.all(media.map(sizeOf))
      if (!isStillOpen()) return
      const light = media.filter((_, index) => sizes[index]! <= size)
      const fitting = light.filter(({ width, height }) => !is360 || width / height >= EQ_IMAGE_ASPECT_RATIO)
      if (fitting.length > 0) {
        addImages(
          section,
          fitting.map(({ uri, width, height }) => ({ path: uri, width, height }))
        )
      }
      if (light.length < media.length) showMediaError(translate('media_too_large', { maxSize: size / 1_000_000 }))
      else if (fitting.length < light.length) showMediaError(translate('equirectangular_wrong_shape'))
    } catch (error) {
      CrashReporter.reportHandledException(error)
      if (isStillOpen()) showMediaError(translate('error_reason_general'))
    } finally {
      if (isStillOpen()) countPick(-1)
    }
  }

  return {
    itemsOf,
    changeImage,
    addImages,
    pickImages,
    reorderImages: (section: MediaSection, keys: readonly string[]) =>
      setters[section](items => {
        // Put photos that were added meanwhile at the end.
        const place = ({ key }: MediaItem) => (keys.includes(key) ? keys.indexOf(key) : keys.length)
        return [...items].sort((one, other) => place(one) - place(other))
      }),
    removeImage: (section: MediaSection, key: string) =>
      setters[section](items => items.filter(item => item.key !== key)),
    reUploadImage: (section: MediaSection, key: string) =>
      changeImage(section, key, { status: UPLOAD_STATUS.uploading })
  }
}
