import {
  type ImagePickerAsset,
  launchImageLibraryAsync,
  type MediaType,
  UIImagePickerPreferredAssetRepresentationMode
} from 'expo-image-picker'

export interface PickOptions {
  /** Photos, if it is left out. */
  mediaTypes?: Extract<MediaType, 'images' | 'videos'>[]
  /** How many files there is room for. */
  limit?: number
  /** Below 1, phones compress photos to this part of their quality. */
  quality?: number
}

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
      quality,
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: limit > 1,
      // Else iPhones hand over formats that the services do not take.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible
    })
    const media = (assets ?? []).map(asset => ({ ...asset, fileName: asset.fileName || lastPart(asset.uri) }))
    return { media: media.slice(0, limit), leftOut: Math.max(0, media.length - limit) }
  }
}

const lastPart = (address: string) => decodeURIComponent(address.slice(address.lastIndexOf('/') + 1))
