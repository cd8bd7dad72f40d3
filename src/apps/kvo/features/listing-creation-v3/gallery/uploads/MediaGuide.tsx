import { GalleryGuideView } from '@feature/listing-creation/gallery/views/GalleryGuideView'
import { MediaGuideModal } from '@feature/listing-creation/gallery/views/MediaGuideModal'
import { useState } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'

/** Heading of the gallery, with a button that opens tips for photos and videos. */
export function MediaGuide() {
  const { formatMessage } = useLocalize()
  const [isOpen, setOpen] = useState(false)
  const say = (id: TextId) => formatMessage({ id })
  const heading = say('media_guide.heading')
  return (
    <>
      <GalleryGuideView
        texts={{
          heading: say('upload_media_cards.heading'),
          subHeading: say('upload_media_cards.sub_heading'),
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
            tab: say('media_guide.photos.tab'),
            notice: say('media_guide.photos.notice'),
            tips: [
              say('media_guide.photos.tip.light'),
              say('media_guide.photos.tip.level'),
              say('media_guide.photos.tip.tidy'),
              say('media_guide.photos.tip.rooms')
            ]
          },
          videos: {
            tab: say('media_guide.videos.tab'),
            notice: say('media_guide.videos.notice'),
            tips: [
              say('media_guide.videos.tip.walk'),
              say('media_guide.videos.tip.length'),
              say('media_guide.videos.tip.voice')
            ]
          }
        }}
      />
    </>
  )
}
