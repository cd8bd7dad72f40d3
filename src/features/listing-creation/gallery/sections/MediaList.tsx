import { useSetAtom } from 'jotai'
import { useTexts } from '../../texts/useTexts'
import { GlobalAlert } from '../GlobalAlert'
import { type MediaListProps, MediaListView } from '../views/MediaListView'
import type { GalleryMediaItem } from '../views/types'
import { menuActionsAtom } from './menuAtom'

/** Renders the media of a section, with translated texts. */
export function MediaList(props: MediaListProps<GalleryMediaItem>) {
  const t = useTexts()
  return (
    <MediaListView
      {...props}
      openMenu={useSetAtom(menuActionsAtom)}
      viewerAlert={<GlobalAlert isInViewer />}
      moveTexts={{
        item: number => t('media_item_name', { number }),
        earlier: t('media_item_move_earlier'),
        later: t('media_item_move_later'),
        place: (place, count) => t('media_item_place', { place, count })
      }}
      texts={{
        edit: t('edit'),
        expand: t('media_item_cta_expand'),
        caption: t('media_item_cta_add_room_name'),
        done: t('done'),
        add: t('gallery_section_add'),
        cover: t('module_gallery_common_cover_media'),
        suspended: t('media_grid_label_suspended'),
        suspension: t('edit_media_gallery_photo_suspension_alert_title'),
        deletion: {
          heading: t('media_item_delete_heading'),
          warning: t('media_item_delete_warning'),
          cancel: t('cancel')
        }
      }}
    />
  )
}
