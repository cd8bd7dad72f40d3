import {
  type ImagePickerAsset,
  launchImageLibraryAsync,
  type MediaType,
  UIImagePickerPreferredAssetRepresentationMode
} from 'expo-image-picker'
import { Platform } from 'react-native'
import { checkPicture, fileSize } from '../files/localFiles'
import { crashReports } from '../vendors/crashReports'
import { imageConvert } from './imageConvert'

export interface PickOptions {
  /** Defaults to photos. */
  mediaTypes?: Extract<MediaType, 'images' | 'videos'>[]
  /** Maximum number of files. */
  limit?: number
  /** Phones compress photos if this is below 1. */
  quality?: number
}

/** Below 1 on iPhones, which otherwise return photos unchanged, including the location where they were taken. */
const maxQuality = Platform.OS === 'ios' ? 0.8 : 1

/** Longer than the time between the taps of a double tap, in ms. */
const doubleTapTime = 500
/** When the open picker was opened. -Infinity while none is open. */
let openedAt = -Infinity

/** A picked photo or video, which always has a name. */
export type PickedMedia = ImagePickerAsset & { fileName: string }

export const photoLibrary = {
  /**
   * Lets the agent choose photos or videos, and returns none if the agent cancels. Browsers let agents choose more than
   * `limit`, so `leftOut` is the number of files that were dropped. Must be called right after a press, or browsers
   * don't open the picker.
   */
  async pick({ mediaTypes = ['images'], limit = 1, quality = 1 }: PickOptions = {}): Promise<{
    media: PickedMedia[]
    leftOut: number
  }> {
    // For the picker, 0 means no limit.
    if (limit < 1) return { media: [], leftOut: 0 }
    // Ignore the second tap of a double tap. Otherwise, iPhones open two pickers, and the first call never returns.
    if (Platform.OS === 'ios' && performance.now() - openedAt < doubleTapTime) return { media: [], leftOut: 0 }
    openedAt = performance.now()
    const { assets } = await launchImageLibraryAsync({
      mediaTypes,
      quality: Math.min(quality, maxQuality),
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: limit > 1,
      // Without this option, iPhones return formats that the services don't accept.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible
    }).finally(() => {
      openedAt = -Infinity
    })
    const picked = (assets ?? []).map(asset => ({ ...asset, fileName: asset.fileName || lastPart(asset.uri) }))
    const leftOut = Math.max(0, picked.length - limit)
    if (Platform.OS !== 'android') return { media: picked.slice(0, limit), leftOut }
    const media: PickedMedia[] = []
    // Process the photos one by one, since phones don't have enough memory for many open photos.
    for (const each of picked.slice(0, limit)) media.push(await correctDetails(each, quality))
    return { media, leftOut }
  }
}

/**
 * Corrects the name, type and size of a converted photo. Android always reports those of the original photo, and
 * converts photos to PNG or JPEG.
 */
async function correctDetails(asset: PickedMedia, quality: number): Promise<PickedMedia> {
  const { uri, fileName, mimeType = '', type } = asset
  const isCompressed = quality < 1
  if (type !== 'image' || !(isCompressed || /^image\/hei[cf]/.test(mimeType))) return asset
  if (isCompressed) await checkPicture(asset)
  const [ending, newType] = uri.endsWith('.png') ? ['png', 'image/png'] : ['jpg', 'image/jpeg']
  const file = isCompressed
    ? { uri, name: `${fileName.replace(/\.\w+$/, '')}.${ending}`, type: newType }
    : await imageConvert({ uri, name: fileName, type: mimeType }).catch(error => void crashReports.report(error))
  if (!file) return asset
  return { ...asset, uri: file.uri, fileName: file.name, mimeType: file.type, fileSize: await fileSize(file) }
}

const lastPart = (address: string) => decodeURIComponent(address.slice(address.lastIndexOf('/') + 1))
