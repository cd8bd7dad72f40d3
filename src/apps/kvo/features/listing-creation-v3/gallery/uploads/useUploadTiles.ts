import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { MediaUploadCardStatus } from '@feature/listing-creation/draft/media/mediaConstants'
import { pluralSuffix } from '@feature/listing-creation/gallery/pluralSuffix'
import {
  getFloorplansUploadCardState,
  getImagesUploadCardState,
  getVideosUploadCardState,
  getVirtualToursUploadCardState
} from '@feature/listing-creation/gallery/upload-cards/cardStates'
import type { MediaUploadCardState, UploadTile } from '@feature/listing-creation/gallery/views/types'
import { type FormatMessage, useLocalize } from '../../../../base/contexts/useLocalize'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { Medium } from '../../store/ListingData'
import { useLcv3Selector } from '../../store/useLcv3Store'
import { describeForAiVideo, getValidImages } from './aiVideoOffer'
import { cardContentKey } from './cardContentKey'
import { createCardTranslator } from './cardTexts'
import { getHasMaximumMediaItems, MINIMUM_IMAGES } from './mediaLimits'
import { useAddMedia } from './useAddMedia'

const { Loading, Success, Error: Failed } = MediaUploadCardStatus

const countSuspended = (media: readonly Medium[]) => media.length - getValidImages(media).length

function photosState(store: Lcv3Store, formatMessage: FormatMessage): MediaUploadCardState {
  const { listing: photos } = store.listing.data.media
  const baseState = getImagesUploadCardState(
    photos.length,
    countSuspended(photos),
    MINIMUM_IMAGES,
    createCardTranslator(formatMessage)
  )
  if (baseState.status !== Success) return baseState
  const photosNamed = photos.filter(({ id }) => store.events.autoTaggedMedia.includes(id)).length
  const isNaming = store.gallery.taggedMedia.length > 0
  if (!isNaming && photosNamed === 0) return baseState
  const named = isNaming
    ? formatMessage({ id: 'upload_images_card.sub_heading.naming' })
    : formatMessage({ id: `upload_images_card.sub_heading.named.${pluralSuffix(photosNamed)}` }, { photosNamed })
  return { ...baseState, subHeading: `${baseState.subHeading} & ${named}` }
}

/** State of each card while no upload is running. */
const idleStates: Record<MediaSection, typeof photosState> = {
  [MediaSection.Photo]: photosState,
  [MediaSection.Video]: (store, formatMessage) => {
    const { listing: photos, listingVideos } = store.listing.data.media
    const videos: readonly (Medium & { type?: string })[] = listingVideos
    const { agent, draft } = describeForAiVideo(store)
    const translate = createCardTranslator(formatMessage)
    return getVideosUploadCardState(videos, photos, store.gallery.isAiVideoRequested, translate, agent, draft, true)
  },
  [MediaSection.FloorPlan]: (store, formatMessage) => {
    const { listingFloorplans: own, propertyFloorplans: picked } = store.listing.data.media
    const inLibrary = store.app.projectDetail?.media.siteplans.length ?? 0
    const translate = createCardTranslator(formatMessage)
    return getFloorplansUploadCardState(own.length, picked.length, inLibrary, countSuspended(own), translate)
  },
  [MediaSection.VirtualTour]: (store, formatMessage) =>
    getVirtualToursUploadCardState(
      store.listing.data.media.listingVirtualTours.length,
      createCardTranslator(formatMessage)
    )
}

function stateOf(section: MediaSection, store: Lcv3Store, formatMessage: FormatMessage): MediaUploadCardState {
  const { uploading, mediaUploadCardsState } = store.gallery
  const files = uploading[section]
  if (files > 0) {
    const subHeading = formatMessage({ id: 'upload_media_card.uploading' }, { files })
    return { status: Loading, subHeading }
  }
  const last = mediaUploadCardsState[section]
  const isOutdated = last?.contentKey !== cardContentKey(section, store)
  return last?.status === Failed && !isOutdated ? last : idleStates[section](store, formatMessage)
}

const cards = [
  { section: MediaSection.Video, id: 'video', heading: 'upload_videos_card.heading' },
  { section: MediaSection.Photo, id: 'photo', heading: 'upload_images_card.heading' },
  { section: MediaSection.FloorPlan, id: 'floorplan', heading: 'upload_floorplans_card.heading' },
  { section: MediaSection.VirtualTour, id: 'virtualTour', heading: 'upload_virtual_tours_card.heading' }
] as const

/** Returns the gallery's four upload cards. */
export function useUploadTiles(): UploadTile[] {
  const { formatMessage } = useLocalize()
  const add = useAddMedia()
  const tiles = useLcv3Selector(store =>
    cards.map(({ section, id, heading }) => ({
      section,
      id,
      heading: formatMessage({ id: heading }),
      // Floor plans from the project's library don't count towards the limit.
      isDisabled: section !== MediaSection.FloorPlan && getHasMaximumMediaItems(section, store),
      ...stateOf(section, store, formatMessage)
    }))
  )
  return tiles.map(({ section, ...tile }) => ({ ...tile, onClick: () => add(section) }))
}
