import { reportUnexpected } from '@core/results/ObservableUseCase'
import { useStore } from 'jotai'
import { cropCompleteCallbackAtom } from '../../crop/cropCompleteCallbackAtom'
import { useLoading } from '../../frame/useLoading'
import { useToast } from '../../frame/useToast'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { downloadImage } from '../media/downloadImage'
import { isRemoteUrl } from '../media/isRemoteUrl'
import { isFileSizeExceeded } from './isFileSizeExceeded'

/** Lets the agent crop a photo from a preview. `onCropped` is called with the local URI of the result. */
export function useCrop() {
  const t = useAgentsTranslation()
  const store = useStore()
  const navigation = useAgentsNavigation()
  const { showError } = useToast()
  const { setIsLoading } = useLoading()

  const handleCrop = async (photoUri: string, onCropped: (uri: string) => void): Promise<void> => {
    let imageUri: string | undefined = photoUri
    if (isRemoteUrl(photoUri)) {
      setIsLoading(true)
      imageUri = await downloadImage(photoUri).catch(reportUnexpected)
      setIsLoading(false)
    }
    if (!imageUri) return void showError({ title: t('something_went_wrong') })
    if (!navigation.isFocused()) return
    store.set(cropCompleteCallbackAtom, async ({ uri }) => {
      navigation.goBack()
      // Cropping compresses the photo again, which may make the file larger.
      if (await isFileSizeExceeded(uri)) showError({ title: t('upload_photo_error'), message: t('crop_too_large') })
      else onCropped(uri)
    })
    navigation.navigate(Screen.CropImage, { imageUri, showDiscardConfirmation: true })
  }
  return { handleCrop }
}
