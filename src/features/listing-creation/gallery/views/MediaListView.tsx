import { ExpandArrowEnlargeOutline } from '@vimble/icons/ExpandArrowEnlargeOutline'
import { type ReactNode, useState } from 'react'
import { EditMediaGallery } from './EditMediaGallery'
import { GallerySectionGrid } from './GallerySectionGrid'
import type { GalleryMedium, GallerySectionGridProps, MediaMenuAction } from './types'
import { useFinalActions } from './useFinalActions'

/** The viewer, for actions that change what it shows. */
export interface ViewerHandle {
  close: () => void
  showFirst: () => void
}

/** What a section says of its media. */
export interface MediaListProps<M extends GalleryMedium>
  extends Pick<GallerySectionGridProps, 'showColumns' | 'uploadingItems' | 'onReorder' | 'movesUp'> {
  id: string
  heading: string
  media: readonly M[]
  /** What can be done with a medium; the viewer and the menu of a tile offer the same. */
  actionsOf: (medium: M, viewer: ViewerHandle) => readonly MediaMenuAction[]
  /** A press on the name of the medium in view. */
  onCaption?: (medium: M) => void
  /** A badge for a tile. */
  labelOf?: (medium: M) => string | undefined
  /** Of media that can be taken in or left out, those that are in. */
  picked?: readonly GalleryMedium[]
  addMedia?: () => void
  /** The section's modals. They have to be in the viewer while it is open. */
  children?: ReactNode
}

interface MediaListViewProps<M extends GalleryMedium>
  extends MediaListProps<M>,
    Pick<GallerySectionGridProps, 'moveTexts'> {
  openMenu: (actions: readonly MediaMenuAction[]) => void
  /** Shows messages over the viewer. */
  viewerAlert: ReactNode
  texts: {
    edit: string
    expand: string
    caption: string
    done: string
    add: string
    cover: string
    /** The badge of a suspended medium, and the title of the notice on it. */
    suspended: string
    suspension: string
    /** The question before a medium is deleted. */
    deletion: { heading: string; warning: string; cancel: string }
  }
}

/** The media of one section as tiles, and the viewer that opens from them. */
export function MediaListView<M extends GalleryMedium>(props: MediaListViewProps<M>) {
  const { id, heading, media, onCaption, labelOf, picked, addMedia, ...rest } = props
  const { actionsOf: allActionsOf, children: ownModals, openMenu, viewerAlert, texts, ...grid } = rest
  const [index, setIndex] = useState<number>()
  const isOpen = index !== undefined && media.length > 0
  // The last one may have been deleted.
  const selected = Math.min(index ?? 0, Math.max(0, media.length - 1))
  const inView = media[selected]
  const close = () => setIndex(undefined)
  const viewer = { close, showFirst: () => setIndex(shown => shown && 0) }
  const final = useFinalActions({ id: `${id}-deletion`, texts: texts.deletion })
  const actionsOf = (medium: M) => allActionsOf(medium, viewer).map(final.asked)
  const modals = (
    <>
      {ownModals}
      {final.modal}
    </>
  )

  const tiles = media.map((medium, place) => {
    const onPress = () => setIndex(place)
    const expand = { id: 'option-expand', title: texts.expand, icon: ExpandArrowEnlargeOutline, onPress }
    return {
      medium,
      label: labelOf?.(medium),
      onClick: onPress,
      edit: { label: texts.edit, onClick: () => openMenu([expand, ...actionsOf(medium)]) }
    }
  })
  return (
    <>
      <GallerySectionGrid
        {...grid}
        id={id}
        tiles={tiles}
        texts={{ cover: texts.cover, suspended: texts.suspended, open: texts.expand }}
      />
      <EditMediaGallery
        id={`${id}-viewer`}
        shouldShow={isOpen}
        onClose={close}
        heading={heading}
        mediaItems={media}
        selectedMediaIndex={selected}
        onMediaItemsClick={setIndex}
        callToActions={inView ? actionsOf(inView) : []}
        updateCaptionCta={onCaption && inView && { text: texts.caption, onClick: () => onCaption(inView) }}
        confirmCTA={{ text: texts.done, onClick: close }}
        addMedia={
          addMedia &&
          (() => {
            // First: a browser opens its picker only right after the press.
            addMedia()
            close()
          })
        }
        pickedProjectMediaItems={picked}
        texts={{ cover: texts.cover, suspended: texts.suspension, add: texts.add }}
      >
        {isOpen && modals}
        {isOpen && viewerAlert}
      </EditMediaGallery>
      {!isOpen && modals}
    </>
  )
}
