import { photoAlbums } from '@platform/photoAlbums'
import { useNavigation } from '@react-navigation/native'
import { DEVICE_ALBUMS, EDIT_LISTING_MEDIA } from '../../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import type { UploadedClass } from '../mediaKinds'
import { useMediaPicker } from '../useMediaPicker'

/** Lets the agent choose photos for a listing that already has `there` of them. */
export function useAddPhotos(mediaClass: UploadedClass, there: number) {
  const navigation = useNavigation<ScreenNavigation>()
  const { pick, upload, room, tellLimit } = useMediaPicker(mediaClass, there, true)

  return () => {
    if (!photoAlbums.isThere) return pick()
    if (room === 0) return tellLimit()
    navigation.navigate(DEVICE_ALBUMS, {
      mediaClass,
      there,
      onAddPress: (selected, gallery) => {
        gallery.popTo(EDIT_LISTING_MEDIA)
        upload(selected)
      }
    })
  }
}
