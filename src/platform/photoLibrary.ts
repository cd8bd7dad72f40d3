import {
  type ImagePickerAsset,
  launchImageLibraryAsync,
  type MediaType,
  UIImagePickerPreferredAssetRepresentationMode
} from 'expo-image-picker'
import { Platform } from 'react-native'
import { crashReports } from './crashReports'
import { imageConvert } from './imageConvert'
import { checkPicture, fileSize } from './localFiles'

export interface PickOptions {
  /** Photos, if it is left out. */
  mediaTypes?: Extract<MediaType, 'images' | 'videos'>[]
  /** How many files there is room for. */
  limit?: number
  /** Below 1, phones compress photos to this part of their quality. */
  quality?: number
}

/** An iPhone hands over originals as they are, with the place where they were taken. It draws anew what it compresses. */
const mostQuality = Platform.OS === 'ios' ? 0.8 : 1

/** The picker's record, always with a name: a browser's address holds none. */
export type PickedMedia = ImagePickerAsset & { fileName: string }

export const photoLibrary = {
  /**
   * Lets the agent choose photos or videos; none, when it is given up. Browsers know no limit: `leftOut` tells how many
   * files were chosen beyond it. To be called right after a press, or a browser does not open its picker.
   */
  async pick({ mediaTypes = ['images'], limit = 1, quality = 1 }: PickOptions = {}): Promise<{
    media: PickedMedia[]
    leftOut: number
  }> {
    // For the picker, 0 would mean any number.
    if (limit < 1) return { media: [], leftOut: 0 }
    const { assets } = await launchImageLibraryAsync({
      mediaTypes,
      quality: Math.min(quality, mostQuality),
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: limit > 1,
      // Else iPhones hand over formats that the services do not take.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible
    })
    const picked = (assets ?? []).map(asset => ({ ...asset, fileName: asset.fileName || lastPart(asset.uri) }))
    const leftOut = Math.max(0, picked.length - limit)
    if (Platform.OS !== 'android') return { media: picked.slice(0, limit), leftOut }
    const media: PickedMedia[] = []
    // One after the other: a phone has no room for many open photos.
    for (const each of picked.slice(0, limit)) media.push(await asHandedOver(each, quality))
    return { media, leftOut }
  }
}

/** Android tells name, type and size of the original, whatever it has made of it, and compresses to PNG or JPEG. */
async function asHandedOver(asset: PickedMedia, quality: number): Promise<PickedMedia> {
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
