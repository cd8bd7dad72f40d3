import { photoAlbums } from '@platform/photoAlbums'
import { photoLibrary } from '@platform/photoLibrary'
import { useNavigation } from '@react-navigation/native'
import { DEVICE_ALBUMS, EDIT_LISTING_MEDIA } from '../../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import { useRoom } from '../device/useRoom'
import type { UploadedClass } from '../mediaKinds'
import { filesOf } from '../QueueEntry'
import { useMediaUpload } from '../useMediaUpload'

/** Lets the agent choose photos, as many as there is room for beside those that are `there`. */
export function useAddPhotos(mediaClass: UploadedClass, there: number) {
  const navigation = useNavigation<ScreenNavigation>()
  const upload = useMediaUpload(mediaClass, true)
  const { room, tellLimit } = useRoom(mediaClass, there)

  return async () => {
    if (room === 0) return tellLimit()
    if (photoAlbums.isThere) {
      return navigation.navigate(DEVICE_ALBUMS, {
        mediaClass,
        there,
        onAddPress: (selected, gallery) => {
          gallery.popTo(EDIT_LISTING_MEDIA)
          upload(selected)
        }
      })
    }
    const { media, leftOut } = await photoLibrary.pick({ limit: room })
    upload(filesOf(media))
    if (leftOut > 0) tellLimit()
  }
}
