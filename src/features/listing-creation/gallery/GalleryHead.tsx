import { useState } from 'react'
import { useTexts } from '../texts/useTexts'
import { useUploadTiles } from './useUploadTiles'
import { GalleryGuideView } from './views/GalleryGuideView'
import { GalleryTilesView } from './views/GalleryTilesView'
import { MediaGuideModal } from './views/MediaGuideModal'

function Guide({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const t = useTexts()
  return (
    <MediaGuideModal
      visible={visible}
      onClose={onClose}
      texts={{
        heading: t('media_guide_heading'),
        photos: {
          tab: t('media_guide_photos_tab'),
          notice: t('media_guide_photos_notice'),
          tips: [
            t('media_guide_photos_tip_light'),
            t('media_guide_photos_tip_level'),
            t('media_guide_photos_tip_tidy'),
            t('media_guide_photos_tip_rooms')
          ]
        },
        videos: {
          tab: t('media_guide_videos_tab'),
          notice: t('media_guide_videos_notice'),
          tips: [
            t('media_guide_videos_tip_walk'),
            t('media_guide_videos_tip_length'),
            t('media_guide_videos_tip_voice')
          ]
        }
      }}
    />
  )
}

const Cards = () => <GalleryTilesView tiles={useUploadTiles()} />

/** The top of the gallery, with a guide to good photos and the cards that add media. */
export function GalleryHead() {
  const t = useTexts()
  const [isGuideOpen, setGuideOpen] = useState(false)
  return (
    <>
      <GalleryGuideView
        texts={{
          heading: t('upload_media_cards_heading'),
          subHeading: t('upload_media_cards_sub_heading'),
          openGuide: t('media_guide_heading')
        }}
        onGuideBtnPress={() => setGuideOpen(true)}
      />
      <Cards />
      <Guide visible={isGuideOpen} onClose={() => setGuideOpen(false)} />
    </>
  )
}
