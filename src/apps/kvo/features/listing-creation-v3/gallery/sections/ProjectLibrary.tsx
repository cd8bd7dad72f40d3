import { EditProjectMediaGallery } from '@feature/listing-creation/gallery/views/EditProjectMediaGallery'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import { useLcv3Selector, useLcv3Store } from '../../store/useLcv3Store'
import { updateProjectFloorplans } from './projectActions'
import { toShown } from './toShown'

interface ProjectLibraryProps {
  shouldShow: boolean
  onClose: () => void
}

/** Lets the agent pick floor plans from the project's library. */
export function ProjectLibrary({ shouldShow, onClose }: ProjectLibraryProps) {
  const { formatMessage } = useLocalize()
  const say = (id: TextId) => formatMessage({ id })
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
      mediaItems={library.map(toShown)}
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
        heading: say('project_media_gallery.heading'),
        confirm: say('common.save'),
        cancel: say('common.cancel'),
        expand: say('media_item.cta.expand'),
        shrink: say('media_item.cta.shrink')
      }}
    />
  )
}
