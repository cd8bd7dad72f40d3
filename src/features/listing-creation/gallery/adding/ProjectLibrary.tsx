import { useAtom, useSetAtom } from 'jotai'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useTexts } from '../../texts/useTexts'
import { updateProjectFloorplansAtom } from '../actions/projectActions'
import { galleryUIAtom } from '../galleryUIAtom'
import { toGalleryMediaItem } from '../sections/toGalleryMediaItem'
import { EditProjectMediaGallery } from '../views/EditProjectMediaGallery'
import { addingAtom } from './addingAtoms'

/** Lets the agent select floor plans of the listing's project. */
export function ProjectLibrary() {
  const t = useTexts()
  const [adding, setAdding] = useAtom(addingAtom)
  const floorplans = useAtomProperty(galleryUIAtom, 'propertyFloorplans')
  const picked = useAtomProperty(galleryUIAtom, 'pickedProjectFloorplans')
  const update = useSetAtom(updateProjectFloorplansAtom)
  const close = () => setAdding(null)
  return (
    <EditProjectMediaGallery
      id="project-library"
      shouldShow={adding?.view === 'library'}
      onClose={close}
      mediaItems={floorplans.map(toGalleryMediaItem)}
      pickedProjectMediaItems={picked.map(toGalleryMediaItem)}
      onConfirm={media => {
        close()
        update(media.map(({ id }) => id))
      }}
      texts={{
        heading: t('gallery_library_heading'),
        confirm: t('save'),
        cancel: t('cancel'),
        expand: t('media_item_cta_expand'),
        shrink: t('media_item_cta_shrink')
      }}
    />
  )
}
