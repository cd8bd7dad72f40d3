import { photoAlbums } from '@platform/photos/photoAlbums'
import { useNavigation } from '@react-navigation/native'
import { DEVICE_ALBUMS, EDIT_LISTING_MEDIA } from '../../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import type { UploadedClass } from '../mediaKinds'
import { useMediaPicker } from '../useMediaPicker'

/** Lets the agent choose photos for a listing that already has `currentCount` of them. */
export function useAddPhotos(mediaClass: UploadedClass, currentCount: number) {
  const navigation = useNavigation<ScreenNavigation>()
  const { pick, upload, remaining, showLimitReached } = useMediaPicker(mediaClass, currentCount, true)

  return () => {
    if (!photoAlbums.isThere) return pick()
    if (remaining === 0) return showLimitReached()
    navigation.navigate(DEVICE_ALBUMS, {
      mediaClass,
      currentCount,
      onAddPress: (selected, gallery) => {
        gallery.popTo(EDIT_LISTING_MEDIA)
        upload(selected)
      }
    })
  }
}
