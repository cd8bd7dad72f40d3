import { type MediaListProps, MediaListView } from '@feature/listing-creation/gallery/views/MediaListView'
import type { GalleryMediaItem } from '@feature/listing-creation/gallery/views/types'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import { useMoveTexts } from '../../../../kit/listing/useMoveTexts'
import { ViewerAlert } from './alerts'
import { useGalleryMenu } from './GalleryMenu'

interface Props<M extends GalleryMediaItem> extends MediaListProps<M> {
  /** Heading of the message on a suspended item. */
  suspensionTitle?: TextId
}

/** Media list of one gallery section: `MediaListView` with translated labels and the menu for media items. */
export function MediaList<M extends GalleryMediaItem>(props: Props<M>) {
  const { suspensionTitle = 'edit_media_gallery.photo_suspension_alert.title', ...list } = props
  const { formatMessage } = useLocalize()
  const translate = (id: TextId) => formatMessage({ id })
  return (
    <MediaListView
      {...list}
      openMenu={useGalleryMenu()}
      viewerAlert={<ViewerAlert />}
      moveTexts={useMoveTexts('photo')}
      texts={{
        edit: translate('media_item.edit'),
        expand: translate('media_item.cta.expand'),
        caption: translate('media_item.cta.caption'),
        done: translate('common.done'),
        add: translate('gallery_section.add.photos'),
        cover: translate('module.gallery.common.cover_media'),
        suspended: translate('media_grid.label.suspended'),
        suspension: translate(suspensionTitle),
        deletion: {
          heading: translate('media_item.delete.heading'),
          warning: translate('media_item.delete.warning'),
          cancel: translate('common.cancel')
        }
      }}
    />
  )
}
