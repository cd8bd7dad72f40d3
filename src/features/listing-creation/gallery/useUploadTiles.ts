import { useAtomValue, useSetAtom } from 'jotai'
import { MediaSection, MediaStatus } from '../draft/media/MediaSection'
import { MediaUploadCardStatus } from '../draft/media/mediaConstants'
import { useAtomProperty } from '../fields/useAtomProperty'
import { currentUserAtom } from '../flow/accountAtoms'
import { useTexts } from '../texts/useTexts'
import { startAddingAtom } from './adding/addingAtoms'
import { describedDraftAtom } from './aiVideoOffer'
import { galleryUIAtom } from './galleryUIAtom'
import { hasAiVideoIntentAtom } from './operations/aiVideoAtoms'
import { pluralSuffix } from './pluralSuffix'
import { remainingCapacityFamily } from './remainingCapacity'
import {
  getFloorplansUploadCardState,
  getImagesUploadCardState,
  getVideosUploadCardState,
  getVirtualToursUploadCardState
} from './upload-cards/cardStates'
import { cardNoteFamily } from './uploads/cardNotes'
import { uploadWorkflowStateAtom } from './uploads/tagPhotosAtom'
import { uploadingItemsFamily } from './uploads/uploadBatches'
import { galleryValidationAtom } from './validationAtoms'
import type { MediaUploadCardState, UploadTile } from './views/types'

const countSuspended = (media: readonly { readonly statusCode?: string | null }[]) =>
  media.filter(({ statusCode }) => statusCode === MediaStatus.Suspended).length

/**
 * Returns a card for adding media. The card shows running uploads or, without any, an error in `defaultState`.
 * Otherwise, it shows the result of the last upload.
 */
function useUploadTile(
  section: MediaSection,
  id: UploadTile['id'],
  heading: string,
  defaultState: MediaUploadCardState
): UploadTile {
  const t = useTexts()
  const add = useSetAtom(startAddingAtom)
  const isDisabled = useAtomValue(remainingCapacityFamily(section)) === 0
  const files = useAtomValue(uploadingItemsFamily(section))
  const isCaptioning = useAtomValue(uploadWorkflowStateAtom).step === 'autotagging' && section === MediaSection.Photo
  const note = useAtomValue(cardNoteFamily(section))
  const { Loading, Success, Error: Failed } = MediaUploadCardStatus

  function stateOf(): MediaUploadCardState {
    if (files > 0) return { status: Loading, subHeading: t('upload_media_card_uploading', { files }) }
    if (isCaptioning) return { status: Loading, subHeading: t('upload_media_card_naming') }
    if (!note || defaultState.status === Failed) return defaultState
    if (note.hasFailed) return { status: Failed, subHeading: t('upload_media_card_upload_failed') }
    const { added: photosAdded = 0, captioned: photosNamed = 0 } = note
    const added = t(`upload_images_card_sub_heading_added_${pluralSuffix(photosAdded)}`, { photosAdded })
    const named = t(`upload_images_card_sub_heading_named_${pluralSuffix(photosNamed)}`, { photosNamed })
    return { status: Success, subHeading: photosNamed > 0 ? `${added} & ${named}` : added }
  }
  return { ...stateOf(), id, heading, isDisabled, onClick: () => add(section) }
}

/** Returns the four cards that add media. */
export function useUploadTiles(): UploadTile[] {
  const t = useTexts()
  const photos = useAtomProperty(galleryUIAtom, 'listingImages')
  const videos = useAtomProperty(galleryUIAtom, 'listingVideos')
  const tours = useAtomProperty(galleryUIAtom, 'listingVirtualTours')
  const floorplans = useAtomProperty(galleryUIAtom, 'listingFloorplans')
  const picked = useAtomProperty(galleryUIAtom, 'pickedProjectFloorplans')
  const library = useAtomProperty(galleryUIAtom, 'propertyFloorplans')
  const { minUnitPhotos } = useAtomValue(galleryValidationAtom)
  const hasIntent = useAtomValue(hasAiVideoIntentAtom)
  const agent = useAtomValue(currentUserAtom)
  const draft = useAtomValue(describedDraftAtom)
  const { Photo, Video, FloorPlan, VirtualTour } = MediaSection

  return [
    useUploadTile(
      Video,
      'video',
      t('upload_videos_card_heading'),
      getVideosUploadCardState(videos, photos, hasIntent, t, agent, draft, true)
    ),
    useUploadTile(
      Photo,
      'photo',
      t('upload_images_card_heading'),
      getImagesUploadCardState(photos.length, countSuspended(photos), minUnitPhotos, t)
    ),
    useUploadTile(
      FloorPlan,
      'floorplan',
      t('upload_floorplans_card_heading'),
      getFloorplansUploadCardState(floorplans.length, picked.length, library.length, countSuspended(floorplans), t)
    ),
    useUploadTile(
      VirtualTour,
      'virtualTour',
      t('upload_virtual_tours_card_heading'),
      getVirtualToursUploadCardState(tours.length, t)
    )
  ]
}
