import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { useStore } from 'jotai'
import { useToast } from '../../frame/useToast'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { pickMedia } from '../../parts/pickedFiles'
import { type TextKey, useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { IMAGE_QUALITY, MAX_SLIDESHOW_PHOTOS, MIN_SLIDESHOW_PHOTOS } from '../media/bgMediaConfig'
import { filterAssetsBySize, hasUnsupportedImageType, mapAssetsToFeatureImages } from '../media/pickedPhotos'
import { PreviewMode } from '../PreviewMode'
import {
  resetSlideshowPreviewStateAtom,
  slideshowMediasAtom,
  slideshowPreviewModeAtom
} from '../preview-state/slideshowPreviewAtoms'
import { useTrackCoverMedia } from './useTrackCoverMedia'

type Problem = [title: TextKey, message: TextKey]

interface Slides {
  photos: CoverMedia[]
  /** Why these photos make no slideshow. */
  problem?: Problem
}

const tooFew: Problem = ['slideshow_minimum_photos_title', 'slideshow_minimum_photos_description']

/** Nothing when the agent has given up. */
async function pickSlides(): Promise<Slides | undefined> {
  const { media, leftOut } = await pickMedia({ limit: MAX_SLIDESHOW_PHOTOS, quality: IMAGE_QUALITY })
  if (media.length === 0) return undefined
  const refuse = (...problem: Problem) => ({ problem, photos: [] })
  if (hasUnsupportedImageType(media)) return refuse('upload_photo_error', 'upload_photo_file_type_error')
  if (media.length < MIN_SLIDESHOW_PHOTOS) return refuse(...tooFew)
  const { validAssets, invalidCount } = await filterAssetsBySize(media)
  if (validAssets.length === 0) return refuse('photos_cant_be_uploaded_title', 'photos_cant_be_uploaded_message')
  if (validAssets.length < MIN_SLIDESHOW_PHOTOS) return refuse(...tooFew)
  if (invalidCount + leftOut > 0) {
    return refuse('some_photos_cant_be_uploaded_title', 'some_photos_cant_be_uploaded_message')
  }
  return { photos: mapAssetsToFeatureImages(media) }
}

/** The ways to a slideshow. `onClose` closes the menu. */
export function useSlideshowPreview(onClose: () => void) {
  const store = useStore()
  const t = useAgentsTranslation()
  const track = useTrackCoverMedia()
  const navigation = useAgentsNavigation()
  const { showError } = useToast()

  const open = (mode: PreviewMode) => {
    onClose()
    store.set(resetSlideshowPreviewStateAtom)
    store.set(slideshowPreviewModeAtom, mode)
    navigation.navigate(Screen.SlideshowPreview, { mode })
  }
  return {
    handleCreateSlideshow: async (): Promise<void> => {
      const picked = await pickSlides().catch(
        (): Slides => ({ problem: ['upload_photo_error', 'something_went_wrong'], photos: [] })
      )
      if (!picked) return
      if (picked.problem) {
        const [title, message] = picked.problem
        onClose()
        showError({ title: t(title), message: t(message) })
        return
      }
      track('create_slideshow')
      open(PreviewMode.New)
      store.set(slideshowMediasAtom, picked.photos)
    },
    handleEditSlideshow: () => {
      track('edit_slideshow')
      open(PreviewMode.Existing)
    }
  }
}
