import { CropOutline } from '@vimble/icons/CropOutline'
import { ImagePhotoPictureOutline } from '@vimble/icons/ImagePhotoPictureOutline'
import { useAtom, useAtomValue, useStore } from 'jotai'
import { useState } from 'react'
import { View } from 'react-native'
import { Screen } from '../../navigation/Screen'
import { useScreenParams } from '../../navigation/useAgentsNavigation'
import { IconLabelButton } from '../../parts/IconLabelButton'
import { agentIdAtom } from '../../state/hostAtoms'
import { carouselMediaAtom } from '../../state/profileAtoms'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { useImagePreview } from '../flows/useImagePreview'
import { PreviewMode } from '../PreviewMode'
import { croppedUrlAtom, isImageMarkedForDeletionAtom, uploadedImageUriAtom } from '../preview-state/imagePreviewAtoms'
import { describeCover } from '../useCoverMediaData'
import { buildUploadParams } from './coverForms'
import { DeleteCoverButton } from './DeleteCoverButton'
import { MediaPreviewWrapper } from './MediaPreviewWrapper'
import { PreviewPicture } from './PreviewPicture'
import { previewStyles } from './previewStyles'
import { useCrop } from './useCrop'
import { useCropMedia } from './useCropMedia'
import { useImageModeration } from './useImageModeration'
import { useUploadMedia } from './useUploadMedia'

const noop = () => undefined

/** Preview of a cover photo, newly picked or stored. */
export function ImagePreviewScreen() {
  const t = useAgentsTranslation()
  const store = useStore()
  const isStored = useScreenParams(Screen.ImagePreview).mode === PreviewMode.Existing
  const agentId = useAtomValue(agentIdAtom)
  const [isDeleted, setDeleted] = useAtom(isImageMarkedForDeletionAtom)
  const [isSaved, setSaved] = useState(false)

  // Remember the cover from when the screen opened: during the save, the profile has both the old and the new photo.
  const [cover] = useState(() => describeCover(store.get(carouselMediaAtom)))
  const [picked] = useState(() => store.get(uploadedImageUriAtom) ?? undefined)
  const [cropped, setCropped] = useState(() => (isStored ? undefined : (store.get(croppedUrlAtom) ?? undefined)))
  const original = isStored ? cover.originalImageUrl || cover.imageUrl : picked
  const displayedUri = cropped ?? (isStored ? cover.imageUrl : picked)

  const { isLoading, isSuspended } = useImageModeration(displayedUri, isStored)
  const { handleCrop } = useCrop()
  const { pickImage } = useImagePreview(noop)
  const onSaved = () => setSaved(true)
  const { triggerCrop } = useCropMedia(onSaved)
  const { triggerUpload } = useUploadMedia(onSaved)
  const save = () => {
    if (!original || !cropped) return
    if (isStored) triggerCrop({ mediaId: cover.imageMediaId!, modifiedFileUri: cropped })
    else triggerUpload(buildUploadParams({ originalFile: { url: original }, modifiedFile: { url: cropped } }, agentId))
  }
  return (
    <MediaPreviewWrapper
      title={t('cover_photo')}
      onSave={save}
      isNewCover={!isStored}
      isSaveDisabled={!cropped || isLoading || isSuspended}
      // Leaving doesn't lose a new photo, because the previous screen still has it.
      hasChanges={isStored && cropped !== undefined}
      isDone={isSaved || isDeleted}
      contentStyle={previewStyles.content}
    >
      {original && displayedUri && (
        <PreviewPicture src={displayedUri} alt={t('cover_photo')} isLoading={isLoading} isSuspended={isSuspended} />
      )}
      <View style={previewStyles.actions}>
        {original && (
          <IconLabelButton
            icon={CropOutline}
            label={t('photo_crop')}
            testID="crop-cover"
            style={previewStyles.action}
            onPress={() => handleCrop(original, setCropped)}
          />
        )}
        <IconLabelButton
          icon={ImagePhotoPictureOutline}
          label={t('photo_new')}
          testID="new-cover-photo"
          style={previewStyles.action}
          onPress={pickImage}
        />
        {isStored && <DeleteCoverButton label="photo_delete" onDeleted={() => setDeleted(true)} />}
      </View>
    </MediaPreviewWrapper>
  )
}
