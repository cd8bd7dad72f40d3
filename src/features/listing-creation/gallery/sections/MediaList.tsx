import { ExpandArrowEnlargeOutline } from '@vimble/icons/ExpandArrowEnlargeOutline'
import { useSetAtom } from 'jotai'
import { type ReactNode, useState } from 'react'
import { useTexts } from '../../texts/useTexts'
import { GlobalAlert } from '../GlobalAlert'
import { EditMediaGallery } from '../views/EditMediaGallery'
import { GallerySectionGrid } from '../views/GallerySectionGrid'
import type { GalleryMedium, GallerySectionGridProps, MediaMenuAction } from '../views/types'
import { menuActionsAtom } from './menuAtom'

/** The viewer, for actions that change what it shows. */
export interface ViewerHandle {
  close: () => void
  showFirst: () => void
}

interface MediaListProps extends Pick<GallerySectionGridProps, 'showColumns' | 'uploadingItems' | 'onReorder'> {
  id: string
  heading: string
  media: readonly GalleryMedium[]
  /** What can be done with a medium; the viewer and the menu of a tile offer the same. */
  actionsOf: (medium: GalleryMedium, viewer: ViewerHandle) => readonly MediaMenuAction[]
  /** A press on the name of the medium in view. */
  onCaption?: (medium: GalleryMedium) => void
  /** A badge for a tile. */
  labelOf?: (medium: GalleryMedium) => string | undefined
  /** Of media that can be taken in or left out, those that are in. */
  picked?: readonly GalleryMedium[]
  addMedia?: () => void
  /** The section's modals. They have to be in the viewer while it is open. */
  children?: ReactNode
}

/** The media of one section as tiles, and the viewer that opens from them. */
export function MediaList(props: MediaListProps) {
  const { id, heading, media, actionsOf, onCaption, labelOf, picked, addMedia, children, ...grid } = props
  const t = useTexts()
  const openMenu = useSetAtom(menuActionsAtom)
  const [index, setIndex] = useState<number>()
  const isOpen = index !== undefined && media.length > 0
  // The last one may have been deleted.
  const selected = Math.min(index ?? 0, Math.max(0, media.length - 1))
  const close = () => setIndex(undefined)
  const viewer = { close, showFirst: () => setIndex(shown => shown && 0) }
  const actions = (medium: GalleryMedium | undefined) => (medium ? actionsOf(medium, viewer) : [])

  const tiles = media.map((medium, place) => {
    const view = () => setIndex(place)
    const expand = { id: 'option-expand', title: t('media_item_cta_expand'), icon: ExpandArrowEnlargeOutline }
    return {
      medium,
      label: labelOf?.(medium),
      onClick: view,
      edit: { label: t('edit'), onClick: () => openMenu([{ ...expand, onPress: view }, ...actions(medium)]) }
    }
  })
  const cover = t('module_gallery_common_cover_media')
  return (
    <>
      <GallerySectionGrid
        {...grid}
        id={id}
        tiles={tiles}
        texts={{ cover, suspended: t('media_grid_label_suspended'), open: t('media_item_cta_expand') }}
      />
      <EditMediaGallery
        id={`${id}-viewer`}
        shouldShow={isOpen}
        onClose={close}
        heading={heading}
        mediaItems={media}
        selectedMediaIndex={selected}
        onMediaItemsClick={setIndex}
        callToActions={actions(media[selected])}
        updateCaptionCta={
          onCaption && { text: t('media_item_cta_add_room_name'), onClick: () => onCaption(media[selected]!) }
        }
        confirmCTA={{ text: t('done'), onClick: close }}
        addMedia={
          addMedia &&
          (() => {
            close()
            addMedia()
          })
        }
        pickedProjectMediaItems={picked}
        texts={{
          cover,
          suspended: t('edit_media_gallery_photo_suspension_alert_title'),
          add: t('gallery_section_add')
        }}
      >
        {isOpen && children}
        {isOpen && <GlobalAlert isInViewer />}
      </EditMediaGallery>
      {!isOpen && children}
    </>
  )
}
