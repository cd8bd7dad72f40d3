import { EditMediaGallery } from '@feature/listing-creation/gallery/views/EditMediaGallery'
import { GallerySectionGrid } from '@feature/listing-creation/gallery/views/GallerySectionGrid'
import type {
  GalleryMedium,
  GallerySectionGridProps,
  MediaMenuAction
} from '@feature/listing-creation/gallery/views/types'
import { ExpandArrowEnlargeOutline } from '@vimble/icons/ExpandArrowEnlargeOutline'
import { type ReactNode, useState } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import { ViewerAlert } from './alerts'
import { useGalleryMenu } from './GalleryMenu'

/** The viewer, for actions that change what it shows. */
export interface ViewerHandle {
  close: () => void
  showFirst: () => void
}

interface MediaListProps<M extends GalleryMedium>
  extends Pick<GallerySectionGridProps, 'showColumns' | 'uploadingItems' | 'onReorder'> {
  id: string
  heading: string
  media: readonly M[]
  /** What can be done with a medium; the viewer and the menu of a tile offer the same. */
  actionsOf: (medium: M, viewer: ViewerHandle) => readonly MediaMenuAction[]
  /** A press on the name of the medium in view. */
  onCaption?: (medium: M) => void
  /** A badge for a tile. */
  labelOf?: (medium: M) => string | undefined
  /** Heads the notice on a suspended medium. */
  suspensionTitle?: TextId
  addMedia?: () => void
  /** The section's modals. They have to be in the viewer while it is open. */
  children?: ReactNode
}

/** The media of one section as tiles, and the viewer that opens from them. */
export function MediaList<M extends GalleryMedium>(props: MediaListProps<M>) {
  const { id, heading, media, actionsOf, onCaption, labelOf, addMedia, children, ...grid } = props
  const { suspensionTitle = 'edit_media_gallery.photo_suspension_alert.title', ...view } = grid
  const { formatMessage } = useLocalize()
  const say = (text: TextId) => formatMessage({ id: text })
  const openMenu = useGalleryMenu()
  const [index, setIndex] = useState<number>()
  const isOpen = index !== undefined && media.length > 0
  // The last one may have been deleted.
  const selected = Math.min(index ?? 0, Math.max(0, media.length - 1))
  const close = () => setIndex(undefined)
  const viewer = { close, showFirst: () => setIndex(shown => shown && 0) }
  const inView = media[selected]

  const tiles = media.map((medium, place) => {
    const expand = {
      id: 'option-expand',
      title: say('media_item.cta.expand'),
      icon: ExpandArrowEnlargeOutline,
      onPress: () => setIndex(place)
    }
    return {
      medium,
      label: labelOf?.(medium),
      onClick: expand.onPress,
      edit: { label: say('media_item.edit'), onClick: () => openMenu([expand, ...actionsOf(medium, viewer)]) }
    }
  })
  const cover = say('module.gallery.common.cover_media')
  return (
    <>
      <GallerySectionGrid
        {...view}
        id={id}
        tiles={tiles}
        texts={{ cover, suspended: say('media_grid.label.suspended'), open: say('media_item.cta.expand') }}
      />
      <EditMediaGallery
        id={`${id}-viewer`}
        shouldShow={isOpen}
        onClose={close}
        heading={heading}
        mediaItems={media}
        selectedMediaIndex={selected}
        onMediaItemsClick={setIndex}
        callToActions={inView ? actionsOf(inView, viewer) : []}
        updateCaptionCta={
          onCaption && inView && { text: say('media_item.cta.caption'), onClick: () => onCaption(inView) }
        }
        confirmCTA={{ text: say('common.done'), onClick: close }}
        addMedia={
          addMedia &&
          (() => {
            // First: a browser opens its picker only right after the press.
            addMedia()
            close()
          })
        }
        texts={{ cover, suspended: say(suspensionTitle), add: say('gallery_section.add.photos') }}
      >
        {isOpen && children}
        {isOpen && <ViewerAlert />}
      </EditMediaGallery>
      {!isOpen && children}
    </>
  )
}
