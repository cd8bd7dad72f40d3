import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { GallerySectionHeader } from '@feature/listing-creation/gallery/views/GallerySectionHeader'
import { PlusSquareAddOutline } from '@vimble/icons/PlusSquareAddOutline'
import type { ReactNode } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { useLcv3Selector } from '../../store/useLcv3Store'
import { getHasMaximumMediaItems, mediaOf } from '../uploads/mediaLimits'
import { useAddMedia } from '../uploads/useAddMedia'

const names = {
  [MediaSection.Photo]: 'photos',
  [MediaSection.Video]: 'videos',
  [MediaSection.VirtualTour]: 'virtual_tours',
  [MediaSection.FloorPlan]: 'floorplans'
} as const

/** Returns the heading of a gallery section, its number of running uploads, and the function that adds media. */
export function useSection(section: MediaSection) {
  const { formatMessage } = useLocalize()
  const add = useAddMedia()
  const { count, uploadingItems, isFull } = useLcv3Selector(store => {
    const isFloorPlan = section === MediaSection.FloorPlan
    const picked = isFloorPlan ? store.listing.data.media.propertyFloorplans.length : 0
    return {
      count: mediaOf(section, store).length + picked,
      uploadingItems: store.gallery.uploading[section],
      // Floor plans from the project's library don't count towards the limit.
      isFull: !isFloorPlan && getHasMaximumMediaItems(section, store)
    }
  })
  return {
    heading: formatMessage({ id: `gallery_section.${names[section]}.heading` }, { count }),
    isEmpty: count + uploadingItems === 0,
    uploadingItems,
    /** Undefined while the section is full. */
    addMedia: isFull ? undefined : () => add(section)
  }
}

interface SectionHeaderProps {
  section: MediaSection
  id: string
  subHeading?: ReactNode
}

export function SectionHeader({ section, id, subHeading }: SectionHeaderProps) {
  const { formatMessage } = useLocalize()
  const { heading, addMedia } = useSection(section)
  return (
    <GallerySectionHeader
      id={id}
      heading={heading}
      subHeading={subHeading}
      callToAction={{
        label: formatMessage({ id: `gallery_section.add.${names[section]}` }),
        icon: PlusSquareAddOutline,
        isDisabled: !addMedia,
        onClick: () => addMedia?.()
      }}
    />
  )
}
