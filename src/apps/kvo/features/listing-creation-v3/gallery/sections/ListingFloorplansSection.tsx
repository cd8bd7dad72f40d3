import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { EditSmallBoxPencilPenWriteDrawOutline } from '@vimble/icons/EditSmallBoxPencilPenWriteDrawOutline'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { useLcv3Store, useStoreValue } from '../../store/useLcv3Store'
import { MediaList } from './MediaList'
import { deleteMedium } from './mediaActions'
import { toggleProjectMediaSelection } from './projectActions'
import { SectionHeader, useSection } from './SectionHeader'
import { useAppeal } from './useAppeal'
import { withImageUrls } from './withImageUrls'

const id = 'listing-floorplans'
const section = MediaSection.FloorPlan

/** Floor plans uploaded by the agent, and those picked from the project's library. */
export function ListingFloorplansSection({ openLibrary }: { openLibrary: () => void }) {
  const { formatMessage } = useLocalize()
  const store = useLcv3Store()
  const floorplans = useStoreValue('listing.data.media.listingFloorplans')
  const picked = useStoreValue('listing.data.media.propertyFloorplans')
  const { heading, isEmpty, uploadingItems } = useSection(section)
  const appeal = useAppeal(id)
  if (isEmpty) return null

  const deleteOption = {
    title: formatMessage({ id: 'media_item.cta.delete' }),
    icon: DeleteRemoveGarbageWasteTrashCanOutline
  }
  return (
    <>
      <SectionHeader section={section} id={id} />
      <MediaList
        id={id}
        heading={heading}
        media={floorplans}
        uploadingItems={uploadingItems}
        showColumns
        suspensionTitle="edit_media_gallery.floorplan_suspension_alert.title"
        actionsOf={floorplan => [
          ...appeal.actionsFor(floorplan),
          {
            ...deleteOption,
            id: 'option-delete-listing-floorplan',
            isIrreversible: true,
            onPress: () => deleteMedium(section, floorplan, store)
          }
        ]}
      >
        {appeal.modal}
      </MediaList>
      <MediaList
        id="project-floorplans"
        heading={heading}
        media={picked.map(withImageUrls)}
        labelOf={() => formatMessage({ id: 'media_grid.label.library' })}
        showColumns
        actionsOf={(floorplan, viewer) => [
          {
            id: 'option-update-floorplan',
            title: formatMessage({ id: 'media_item.cta.update_floorplan' }),
            icon: EditSmallBoxPencilPenWriteDrawOutline,
            onPress: () => {
              viewer.close()
              openLibrary()
            }
          },
          {
            ...deleteOption,
            id: 'option-delete-project-floorplan',
            onPress: () => toggleProjectMediaSelection(floorplan, store)
          }
        ]}
      />
    </>
  )
}
