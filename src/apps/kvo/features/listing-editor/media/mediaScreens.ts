import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { DEVICE_ALBUMS, DEVICE_GALLERY, PHOTO_QUALITY_GUIDE } from '../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { mainHeaderOptions } from '../../../kit/header-options/mainHeaderOptions'
import type { Screens } from '../../../kit/navigation/createScreenStack'
import type { Album } from '../../device-media/offers'
import type { UploadedClass } from './mediaKinds'
import type { PickedFiles } from './QueueEntry'

interface PickerParams {
  mediaClass: UploadedClass
  /** How many media of this class the listing already has. */
  currentCount: number
  onAddPress: (selected: PickedFiles, navigation: ScreenNavigation) => void
}

declare module '../../../base/navigation/Routes' {
  interface Routes {
    [PHOTO_QUALITY_GUIDE]: undefined
    [DEVICE_ALBUMS]: PickerParams
    [DEVICE_GALLERY]: PickerParams & { album: Album }
  }
}

/** Screens that are only opened from the media step. */
export const mediaScreens: Screens = {
  [PHOTO_QUALITY_GUIDE]: {
    component: lazyComponent(async () => (await import('./photos/QualityGuideScreen')).QualityGuideScreen),
    options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'edit_listings.photo_quality_guide_link' }))
  },
  [DEVICE_ALBUMS]: {
    component: lazyComponent(async () => (await import('./device/AlbumsScreen')).AlbumsScreen),
    options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'edit_listing.media_gallery_albums' }))
  },
  [DEVICE_GALLERY]: {
    component: lazyComponent(async () => (await import('./device/GalleryScreen')).GalleryScreen),
    options: () => mainHeaderOptions()
  }
}
