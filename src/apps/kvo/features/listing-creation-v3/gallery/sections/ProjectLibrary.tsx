import { EditProjectMediaGallery } from '@feature/listing-creation/gallery/views/EditProjectMediaGallery'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import { useLcv3Selector, useLcv3Store } from '../../store/useLcv3Store'
import { updateProjectFloorplans } from './projectActions'
import { withImageUrls } from './withImageUrls'

interface ProjectLibraryProps {
  shouldShow: boolean
  onClose: () => void
}

/** Lets the agent pick floor plans from the project's library. */
export function ProjectLibrary({ shouldShow, onClose }: ProjectLibraryProps) {
  const { formatMessage } = useLocalize()
  const translate = (id: TextId) => formatMessage({ id })
  const store = useLcv3Store()
  const { picked, library } = useLcv3Selector(({ app, listing }) => {
    const { propertyFloorplans } = listing.data.media
    const plans = app.projectDetail?.media.siteplans ?? []
    const others = propertyFloorplans.filter(({ id }) => plans.every(plan => plan.id !== id))
    return { picked: propertyFloorplans, library: [...plans, ...others] }
  })
  return (
    <EditProjectMediaGallery
      id="project-media"
      shouldShow={shouldShow}
      onClose={onClose}
      mediaItems={library.map(withImageUrls)}
      pickedProjectMediaItems={picked}
      onConfirm={chosen => {
        onClose()
        const ids = new Set(chosen.map(({ id }) => id))
        void updateProjectFloorplans(
          library.filter(({ id }) => ids.has(id)),
          store
        )
      }}
      texts={{
        heading: translate('project_media_gallery.heading'),
        confirm: translate('common.save'),
        cancel: translate('common.cancel'),
        expand: translate('media_item.cta.expand'),
        shrink: translate('media_item.cta.shrink')
      }}
    />
  )
}
