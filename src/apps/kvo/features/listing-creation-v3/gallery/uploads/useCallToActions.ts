import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { AiVideoCtaLocationEnum } from '@feature/listing-creation/draft/media/mediaConstants'
import type { UploadMediaCallToAction } from '@feature/listing-creation/gallery/views/types'
import { Ai3StarsSparklesOutline } from '@vimble/icons/Ai3StarsSparklesOutline'
import { Images1PhotosPicturesShotOutline } from '@vimble/icons/Images1PhotosPicturesShotOutline'
import { LibraryOutline } from '@vimble/icons/LibraryOutline'
import { Link3ChainOutline } from '@vimble/icons/Link3ChainOutline'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { useLcv3Selector, useLcv3Store } from '../../store/useLcv3Store'
import { addFromPhone } from './addFromPhone'
import { requestAiVideo } from './aiVideo'
import { getCanNudgeForAiVideo } from './aiVideoOffer'
import { getHasMaximumMediaItems } from './mediaLimits'

interface AddMediaHandlers {
  close: () => void
  openEmbed: () => void
  /** Opens the project's library of floor plans. */
  openLibrary?: () => void
}

/** Returns the buttons for adding media to a section, such as one for picking files and one for pasting a link. */
export function useCallToActions(section: MediaSection, { close, openEmbed, openLibrary }: AddMediaHandlers) {
  const { formatMessage } = useLocalize()
  const store = useLcv3Store()
  const isFull = useLcv3Selector(now => getHasMaximumMediaItems(section, now))
  const floorplans = useLcv3Selector(({ app }) => app.projectDetail?.media.siteplans.length ?? 0)
  const canRequestAiVideo = useLcv3Selector(now => !now.gallery.isAiVideoRequested && getCanNudgeForAiVideo(now))

  const fromPhone: UploadMediaCallToAction = {
    text: formatMessage({ id: 'upload_media_modal.cta.upload_from_device' }),
    icon: Images1PhotosPicturesShotOutline,
    isDisabled: isFull,
    onClick: () => {
      // Open the picker first: browsers only allow that right after a press.
      void addFromPhone(section, store)
      close()
    }
  }
  if (section === MediaSection.FloorPlan) {
    if (!openLibrary) return [fromPhone]
    const availability = floorplans > 0 ? 'available' : 'unavailable'
    const library: UploadMediaCallToAction = {
      text: formatMessage({ id: 'upload_media_modal.cta.floorplans_library' }),
      icon: LibraryOutline,
      isDisabled: floorplans === 0,
      onClick: openLibrary,
      helperText: formatMessage({ id: `upload_media_modal.cta.floorplans_library.${availability}` }, { floorplans })
    }
    return [fromPhone, library]
  }
  const link: UploadMediaCallToAction = {
    text: formatMessage({ id: 'upload_media_modal.cta.attach_url_or_code' }),
    icon: Link3ChainOutline,
    isDisabled: isFull,
    onClick: openEmbed
  }
  if (section !== MediaSection.Video || isFull || !canRequestAiVideo) return [fromPhone, link]
  const aiVideo: UploadMediaCallToAction = {
    text: formatMessage({ id: 'upload_media_modal.cta.ai_video' }),
    icon: Ai3StarsSparklesOutline,
    onClick: () => {
      close()
      void requestAiVideo(AiVideoCtaLocationEnum.AddVideos, store)
    }
  }
  return [fromPhone, link, aiVideo]
}
