import { reportUnexpected } from '@core/results/ObservableUseCase'
import { DrawingBoard } from '@platform/photos/drawRoundPhoto'
import { CropOutline } from '@vimble/icons/CropOutline'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { Images1PhotosPicturesShotOutline } from '@vimble/icons/Images1PhotosPicturesShotOutline'
import { PeopleCircleUserPersonAvatar2Fill } from '@vimble/icons/PeopleCircleUserPersonAvatar2Fill'
import { useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { downloadImage } from '../cover/media/downloadImage'
import { isRemoteUrl } from '../cover/media/isRemoteUrl'
import { useImagePicker } from '../cover/useImagePicker'
import { cropCompleteCallbackAtom } from '../crop/cropCompleteCallbackAtom'
import { EditScreenWrapper } from '../frame/EditScreenWrapper'
import { useLoading } from '../frame/useLoading'
import { useSave } from '../frame/useSave'
import { useToast } from '../frame/useToast'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation, useScreenParams } from '../navigation/useAgentsNavigation'
import { ConfirmationModal } from '../parts/ConfirmationModal'
import { IconLabelButton } from '../parts/IconLabelButton'
import { pickedFile } from '../parts/pickedFiles'
import { ProfilePhoto } from '../person/ProfilePhoto'
import { agentFrameTypeAtom, profileDetailsAtom } from '../person/profileDetailsAtom'
import { ButtonVariant, useTrackingEditProfilePhoto } from '../person/useTrackingEditProfilePhoto'
import { agentIdAtom } from '../state/hostAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { deletePhotoAtoms } from './photoAtoms'
import { useSavePhoto } from './useSavePhoto'

/** Screen for changing the agent's photo. Saves a newly cropped photo immediately. */
export function EditProfilePhoto() {
  const { data: cropped, autoUploadAfterCrop } = useScreenParams(Screen.EditProfilePhoto) ?? {}
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const navigation = useAgentsNavigation()
  const { showError } = useToast()
  const { setIsLoading } = useLoading()
  const { trackEditProfilePhotoOption } = useTrackingEditProfilePhoto()
  const agentId = useAtomValue(agentIdAtom)
  const frameType = useAtomValue(agentFrameTypeAtom)
  const { profileImage } = useAtomValue(profileDetailsAtom)
  const setOnCropped = useSetAtom(cropCompleteCallbackAtom)
  const [isConfirmingDeletion, setConfirmingDeletion] = useState(false)
  const uri = cropped?.uri ?? (profileImage?.originalFileUrl || profileImage?.mediaUrl)

  const save = useSavePhoto({ imageUri: uri ?? '', frameType })
  const isSaved = useRef(false)
  useEffect(() => {
    if (!autoUploadAfterCrop || isSaved.current) return
    isSaved.current = true
    void save()
  })

  const crop = (imageUri: string) => {
    const { name = 'file', type } = pickedFile(imageUri)
    // Clear the callback of an earlier crop. It is still set if the agent left before the crop screen had loaded.
    setOnCropped(null)
    navigation.replace(Screen.CropImage, {
      imageUri,
      aspectRatio: [1, 1],
      buttonTitle: t('save'),
      returnScreen: Screen.EditProfilePhoto,
      returnParams: { data: { originalUri: imageUri, type, name }, autoUploadAfterCrop: true }
    })
  }
  const { pickImage } = useImagePicker({
    onImageSelected: image => {
      trackEditProfilePhotoOption(ButtonVariant.UploadFromGallery)
      crop(image.uri)
    },
    onError: key => showError({ title: t('upload_photo_error'), message: t(key) })
  })
  const cropAgain = async () => {
    // Crop the original photo, not the result of the last crop.
    const originalPhoto = cropped?.originalUri ?? uri
    if (!originalPhoto) return
    trackEditProfilePhotoOption(ButtonVariant.Crop)
    setIsLoading(true)
    const local = isRemoteUrl(originalPhoto)
      ? await downloadImage(originalPhoto).catch(reportUnexpected)
      : originalPhoto
    setIsLoading(false)
    if (!local) showError({ title: t('something_went_wrong') })
    else if (navigation.isFocused()) crop(local)
  }
  const editFrame = () => {
    if (!uri) return
    trackEditProfilePhotoOption(ButtonVariant.ViewAndEdit)
    navigation.navigate(Screen.EditProfileFrame, { uri })
  }
  const remove = useSave(deletePhotoAtoms, { successMessage: 'photo_deleted' })
  const confirmRemoval = () => {
    setConfirmingDeletion(false)
    if (!profileImage?.mediaId) return
    trackEditProfilePhotoOption(ButtonVariant.Delete)
    remove({ id: profileImage.mediaId, agentId })
  }
  return (
    <View style={styles.fill}>
      <DrawingBoard />
      <EditScreenWrapper
        theme="dark"
        header={{ title: t('edit_profile_photo_title'), titlePosition: 'left' }}
        footer={cropped && [{ title: t('save'), testID: 'save-photo-button', onPress: save }]}
        style={[styles.content, { gap: spacing('x6') }]}
      >
        <ProfilePhoto
          isXxl
          testID="edit-profile-photo-preview"
          src={uri}
          alt={t('edit_profile_photo_title')}
          frameType={frameType}
        />
        <View style={[styles.options, { gap: spacing('x4') }]}>
          <IconLabelButton
            icon={Images1PhotosPicturesShotOutline}
            label={t('photo_new')}
            testID="photo-option-upload"
            onPress={pickImage}
          />
          {uri !== undefined && (
            <>
              <IconLabelButton
                icon={PeopleCircleUserPersonAvatar2Fill}
                label={t('photo_frame')}
                testID="photo-option-frame"
                onPress={editFrame}
              />
              <IconLabelButton
                icon={CropOutline}
                label={t('photo_crop')}
                testID="photo-option-crop"
                onPress={cropAgain}
              />
            </>
          )}
          {profileImage && !cropped && (
            <IconLabelButton
              icon={DeleteRemoveGarbageWasteTrashCanOutline}
              label={t('photo_delete')}
              testID="photo-option-delete"
              onPress={() => setConfirmingDeletion(true)}
            />
          )}
        </View>
      </EditScreenWrapper>
      <ConfirmationModal
        isVisible={isConfirmingDeletion}
        title={t('photo_delete_title')}
        description={t('photo_delete_description')}
        confirmButtonText={t('photo_delete')}
        onClose={() => setConfirmingDeletion(false)}
        onConfirm={confirmRemoval}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  // Wide enough for two buttons side by side.
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', maxWidth: 220 }
})
