import { type MediaListProps, MediaListView } from '@feature/listing-creation/gallery/views/MediaListView'
import type { GalleryMedium } from '@feature/listing-creation/gallery/views/types'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import { useMoveTexts } from '../../../../kit/listing/useMoveTexts'
import { ViewerAlert } from './alerts'
import { useGalleryMenu } from './GalleryMenu'

interface Props<M extends GalleryMedium> extends MediaListProps<M> {
  /** Heading of the notice on a suspended item. */
  suspensionTitle?: TextId
}

/** The media of one gallery section, with this flow's texts. */
export function MediaList<M extends GalleryMedium>(props: Props<M>) {
  const { suspensionTitle = 'edit_media_gallery.photo_suspension_alert.title', ...list } = props
  const { formatMessage } = useLocalize()
  const say = (id: TextId) => formatMessage({ id })
  return (
    <MediaListView
      {...list}
      openMenu={useGalleryMenu()}
      viewerAlert={<ViewerAlert />}
      moveTexts={useMoveTexts('photo')}
      texts={{
        edit: say('media_item.edit'),
        expand: say('media_item.cta.expand'),
        caption: say('media_item.cta.caption'),
        done: say('common.done'),
        add: say('gallery_section.add.photos'),
        cover: say('module.gallery.common.cover_media'),
        suspended: say('media_grid.label.suspended'),
        suspension: say(suspensionTitle),
        deletion: {
          heading: say('media_item.delete.heading'),
          warning: say('media_item.delete.warning'),
          cancel: say('common.cancel')
        }
      }}
    />
  )
}
