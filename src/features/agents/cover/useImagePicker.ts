import { reportUnexpected } from '@core/results/ObservableUseCase'
import type { PickedMedia } from '@platform/photos/photoLibrary'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { waitForFocus } from '../navigation/waitForFocus'
import { pickMedia } from '../parts/pickedFiles'
import { usePreparation } from '../parts/usePreparation'
import type { TextKey } from '../texts/useAgentsTranslation'
import { bgMediaConfig, IMAGE_QUALITY, isMimeAllowed, MAX_FILE_SIZE_BYTES } from './media/bgMediaConfig'
import { hasUnsupportedImageType, sizeOf } from './media/pickedPhotos'

interface ImagePickerOptions {
  /** Called once the agent is on the screen of the picker button again. Never called if that screen was closed. */
  onImageSelected: (image: PickedMedia) => void
  /** Called with the ID of the error message. */
  onError?: (key: TextKey) => void
  quality?: number
}

/** Lets the agent pick one photo to upload. Call `pickImage` right after a press, because browsers require that. */
export function useImagePicker({ onImageSelected, onError, quality = IMAGE_QUALITY }: ImagePickerOptions) {
  const navigation = useAgentsNavigation()
  const { prepare } = usePreparation()
  const pickImage = async (): Promise<void> => {
    try {
      const { media } = await prepare(pickMedia({ quality }))
      const [image] = media
      if (!image) return
      const isPhoto = isMimeAllowed(image.mimeType, bgMediaConfig.photo.acceptedMimePrefixes)
      if (hasUnsupportedImageType([image])) return onError?.('upload_photo_file_type_error')
      if (!isPhoto || (await sizeOf(image)) > MAX_FILE_SIZE_BYTES) return onError?.('upload_photo_file_size_error')
      await waitForFocus(navigation)
      onImageSelected(image)
    } catch (error) {
      reportUnexpected(error)
      onError?.('something_went_wrong')
    }
  }
  return { pickImage }
}
