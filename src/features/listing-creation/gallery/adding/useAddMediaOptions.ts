import { Ai3StarsSparklesOutline } from '@vimble/icons/Ai3StarsSparklesOutline'
import { Images1PhotosPicturesShotOutline } from '@vimble/icons/Images1PhotosPicturesShotOutline'
import { LibraryOutline } from '@vimble/icons/LibraryOutline'
import { Link3ChainOutline } from '@vimble/icons/Link3ChainOutline'
import { VideoClipFilmMovieOutline } from '@vimble/icons/VideoClipFilmMovieOutline'
import { useAtomValue, useSetAtom } from 'jotai'
import { MediaSection } from '../../draft/media/MediaSection'
import { MIN_IMAGES_FOR_AI_VIDEO_GENERATION } from '../../draft/media/mediaConstants'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useTexts } from '../../texts/useTexts'
import { requestAiVideoAtom } from '../actions/requestAiVideoAtom'
import { canRequestAiVideoAtom, hasPhotosForAiVideoAtom } from '../aiVideoOffer'
import { galleryUIAtom } from '../galleryUIAtom'
import type { UploadMediaCallToAction } from '../views/types'
import { addingAtom } from './addingAtoms'
import { addFromPhoneAtom } from './pickFilesAtom'

export function useAddMediaOptions(section: MediaSection): UploadMediaCallToAction[] {
  const t = useTexts()
  const show = useSetAtom(addingAtom)
  const addFromPhone = useSetAtom(addFromPhoneAtom)
  const requestAiVideo = useSetAtom(requestAiVideoAtom)
  const canRequestAiVideo = useAtomValue(canRequestAiVideoAtom)
  const hasEnoughPhotos = useAtomValue(hasPhotosForAiVideoAtom)
  const { length: inLibrary } = useAtomProperty(galleryUIAtom, 'propertyFloorplans')

  const fromPhone = {
    text: t('upload_media_modal_from_device'),
    icon: section === MediaSection.Video ? VideoClipFilmMovieOutline : Images1PhotosPicturesShotOutline,
    onClick: () => {
      // Call this first, because browsers only open a file picker right after a press.
      addFromPhone(section)
      show(null)
    },
    helperText: t(
      section === MediaSection.Video ? 'upload_media_modal_videos_helper' : 'upload_media_modal_photos_helper'
    )
  }
  const link = { icon: Link3ChainOutline, onClick: () => show({ section, view: 'link' }) }

  if (section === MediaSection.VirtualTour) return [{ ...link, text: t('upload_media_modal_link_virtual_tour') }]
  if (section === MediaSection.FloorPlan && inLibrary > 0) {
    const openLibrary = () => show({ section, view: 'library' })
    return [{ text: t('upload_media_modal_from_library'), icon: LibraryOutline, onClick: openLibrary }, fromPhone]
  }
  if (section !== MediaSection.Video) return [fromPhone]

  const aiVideo = {
    text: t('upload_media_modal_ai_video'),
    icon: Ai3StarsSparklesOutline,
    isDisabled: !hasEnoughPhotos,
    onClick: () => {
      requestAiVideo()
      show(null)
    },
    helperText: hasEnoughPhotos
      ? t('upload_media_modal_ai_video_helper')
      : t('upload_media_modal_ai_video_needs_photos', { photos: MIN_IMAGES_FOR_AI_VIDEO_GENERATION })
  }
  return [
    fromPhone,
    { ...link, text: t('upload_media_modal_link_video'), helperText: t('upload_media_modal_link_helper') },
    ...(canRequestAiVideo ? [aiVideo] : [])
  ]
}
