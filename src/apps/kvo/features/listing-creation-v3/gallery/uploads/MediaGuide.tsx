import { GalleryGuideView } from '@feature/listing-creation/gallery/views/GalleryGuideView'
import { MediaGuideModal } from '@feature/listing-creation/gallery/views/MediaGuideModal'
import { useState } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'

/** Heading of the gallery, with a button that opens tips for photos and videos. */
export function MediaGuide() {
  const { formatMessage } = useLocalize()
  const [isOpen, setOpen] = useState(false)
  const translate = (id: TextId) => formatMessage({ id })
  const heading = translate('media_guide.heading')
  return (
    <>
      <GalleryGuideView
        texts={{
          heading: translate('upload_media_cards.heading'),
          subHeading: translate('upload_media_cards.sub_heading'),
          openGuide: heading
        }}
        onGuideBtnPress={() => setOpen(true)}
      />
      <MediaGuideModal
        visible={isOpen}
        onClose={() => setOpen(false)}
        texts={{
          heading,
          photos: {
            tab: translate('media_guide.photos.tab'),
            notice: translate('media_guide.photos.notice'),
            tips: [
              translate('media_guide.photos.tip.light'),
              translate('media_guide.photos.tip.level'),
              translate('media_guide.photos.tip.tidy'),
              translate('media_guide.photos.tip.rooms')
            ]
          },
          videos: {
            tab: translate('media_guide.videos.tab'),
            notice: translate('media_guide.videos.notice'),
            tips: [
              translate('media_guide.videos.tip.walk'),
              translate('media_guide.videos.tip.length'),
              translate('media_guide.videos.tip.voice')
            ]
          }
        }}
      />
    </>
  )
}
