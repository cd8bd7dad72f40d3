import { VimbleImage } from '@vimble/image/VimbleImage'
import { Surface } from '@vimble/packages/agent-profile'
import { useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet } from 'react-native'
import { useImagePicker } from '../../cover/useImagePicker'
import { cropCompleteCallbackAtom } from '../../crop/cropCompleteCallbackAtom'
import { useToast } from '../../frame/useToast'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { getMimeType, MimeType } from '../../parts/mediaKinds'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { DefaultPost } from '../DefaultPost'
import { postFormAtom, setPostFileAtom } from './postFormAtoms'
import { ThumbnailSection } from './ThumbnailSection'

/** The post's image, with a button to replace it. */
export function PostPicture() {
  const t = useAgentsTranslation()
  const { showError } = useToast()
  const navigation = useAgentsNavigation()
  const { media } = useAtomValue(postFormAtom)
  // A post with a link may have a document instead of an image.
  const picture = media && getMimeType(media.mimeType) === MimeType.Image ? media.mediaUrl : undefined
  const setFile = useSetAtom(setPostFileAtom)
  const setOnCropped = useSetAtom(cropCompleteCallbackAtom)
  const title = t('thumbnail')

  const { pickImage } = useImagePicker({
    onImageSelected: ({ uri }) => {
      setOnCropped(cropped => {
        setFile(cropped.uri)
        navigation.goBack()
      })
      navigation.navigate(Screen.CropImage, { imageUri: uri })
    },
    onError: key => showError({ title: t('upload_photo_error'), message: t(key) })
  })
  return (
    <ThumbnailSection title={title} pick={pickImage}>
      <Surface borderRadius="medium" style={styles.picture}>
        {picture ? (
          <VimbleImage src={picture} alt={title} aspectRatio="4:3" objectFit="cover" testID="post-picture" />
        ) : (
          <DefaultPost style={StyleSheet.absoluteFill} />
        )}
      </Surface>
    </ThumbnailSection>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 4 / 3, overflow: 'hidden' }
})
