import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { EditSmallBoxPencilPenWriteDrawOutline } from '@vimble/icons/EditSmallBoxPencilPenWriteDrawOutline'
import { useAtomValue, useSetAtom } from 'jotai'
import { MediaSection } from '../../draft/media/MediaSection'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useTexts } from '../../texts/useTexts'
import { deleteMediaItemAtom } from '../actions/mediaActions'
import { toggleProjectFloorplanAtom } from '../actions/projectActions'
import { addingAtom } from '../adding/addingAtoms'
import { galleryUIAtom } from '../galleryUIAtom'
import { uploadingItemsFamily } from '../uploads/uploadBatches'
import { GallerySectionHeader } from '../views/GallerySectionHeader'
import { MediaList } from './MediaList'
import { toGalleryMediaItem } from './toGalleryMediaItem'
import { useAppeal } from './useAppeal'

const id = 'listing-floorplans'
const section = MediaSection.FloorPlan

/** The agent's own floor plans, and those selected from the project. */
export function ListingFloorplansSection() {
  const t = useTexts()
  const floorplans = useAtomProperty(galleryUIAtom, 'listingFloorplans')
  const picked = useAtomProperty(galleryUIAtom, 'pickedProjectFloorplans')
  const uploadingItems = useAtomValue(uploadingItemsFamily(section))
  const remove = useSetAtom(deleteMediaItemAtom)
  const toggle = useSetAtom(toggleProjectFloorplanAtom)
  const show = useSetAtom(addingAtom)
  const appeal = useAppeal(id)
  if (floorplans.length + picked.length + uploadingItems === 0) return null

  const heading = t('gallery_section_floorplans_heading')
  const deleteAction = { title: t('media_item_cta_delete'), icon: DeleteRemoveGarbageWasteTrashCanOutline }
  return (
    <>
      <GallerySectionHeader id={id} heading={heading} />
      <MediaList
        id={id}
        heading={heading}
        media={floorplans.map(toGalleryMediaItem)}
        uploadingItems={uploadingItems}
        showColumns
        actionsOf={medium => {
          const floorplan = floorplans.find(each => each.id === medium.id)!
          return [
            ...appeal.actionsFor(floorplan),
            {
              ...deleteAction,
              id: 'option-delete-listing-floorplan',
              isIrreversible: true,
              onPress: () => remove(section, floorplan.id)
            }
          ]
        }}
      >
        {appeal.modal}
      </MediaList>
      <MediaList
        id="project-floorplans"
        heading={heading}
        media={picked.map(toGalleryMediaItem)}
        labelOf={() => t('media_grid_label_library')}
        showColumns
        actionsOf={(medium, viewer) => [
          {
            id: 'option-update-floorplan',
            title: t('media_item_cta_update_floorplan'),
            icon: EditSmallBoxPencilPenWriteDrawOutline,
            onPress: () => {
              viewer.close()
              show({ section, view: 'library' })
            }
          },
          { ...deleteAction, id: 'option-delete-project-floorplan', onPress: () => toggle(medium.id) }
        ]}
      />
    </>
  )
}
