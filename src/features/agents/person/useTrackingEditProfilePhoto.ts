import { useProfileEvents } from '../useProfileEvents'

/** Actions on the profile photo, as analytics names them. */
export const ButtonVariant = {
  UploadFromGallery: 'upload_from_gallery',
  Delete: 'delete',
  ViewAndEdit: 'view_and_edit',
  Crop: 'crop'
} as const
export type ButtonVariant = (typeof ButtonVariant)[keyof typeof ButtonVariant]

export function useTrackingEditProfilePhoto() {
  const report = useProfileEvents()
  return {
    trackEditProfilePhoto: () => report('click_update_profile_photo'),
    trackEditProfilePhotoOption: (button?: ButtonVariant) =>
      report('click_update_profile_photo_option', button && { button })
  }
}
