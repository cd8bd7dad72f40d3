import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import type { MediaMenuAction } from '@feature/listing-creation/gallery/views/types'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { StarFavoriteAwardOutline } from '@vimble/icons/StarFavoriteAwardOutline'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { isCoverVideoEnabledForAgent } from '../../rules/accounts'
import type { Medium } from '../../store/ListingData'
import { useLcv3Selector, useLcv3Store } from '../../store/useLcv3Store'
import { mediaOf } from '../uploads/mediaLimits'
import { MediaList } from './MediaList'
import { deleteMedium, setCoverVideo } from './mediaActions'
import { isSuspended } from './moderation'
import { SectionHeader, useSection } from './SectionHeader'

interface VideoOrTourSectionProps {
  id: string
  section: MediaSection
  /** Menu actions to show before "Delete". */
  actionsOf?: (item: Medium) => readonly MediaMenuAction[]
}

function VideoOrTourSection({ id, section, actionsOf }: VideoOrTourSectionProps) {
  const { formatMessage } = useLocalize()
  const store = useLcv3Store()
  const items = useLcv3Selector(now => mediaOf(section, now))
  const { heading, isEmpty, uploadingItems } = useSection(section)
  if (isEmpty) return null
  return (
    <>
      <SectionHeader section={section} id={id} />
      <MediaList
        id={id}
        heading={heading}
        media={items}
        uploadingItems={uploadingItems}
        actionsOf={item => [
          ...(actionsOf?.(item) ?? []),
          {
            id: 'option-delete',
            title: formatMessage({ id: 'media_item.cta.delete' }),
            icon: DeleteRemoveGarbageWasteTrashCanOutline,
            isIrreversible: true,
            onPress: () => deleteMedium(section, item, store)
          }
        ]}
      />
    </>
  )
}

/** Uploaded and linked videos. With some subscription packages, a video can be the cover. */
export function ListingVideosSection() {
  const { formatMessage } = useLocalize()
  const store = useLcv3Store()
  const canBeCover = useLcv3Selector(isCoverVideoEnabledForAgent)
  const coverAction = (item: Medium) => ({
    id: 'option-cover',
    title: formatMessage({ id: 'media_item.cta.set_cover' }),
    icon: StarFavoriteAwardOutline,
    disabled: isSuspended(item) || item.isCover === true,
    onPress: () => setCoverVideo(item, store)
  })
  return (
    <VideoOrTourSection
      id="listing-videos"
      section={MediaSection.Video}
      actionsOf={item => (canBeCover ? [coverAction(item)] : [])}
    />
  )
}

export const ListingVirtualToursSection = () => (
  <VideoOrTourSection id="listing-virtual-tours" section={MediaSection.VirtualTour} />
)
