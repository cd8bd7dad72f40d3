import { sendChange } from '@core/network/sendChange'
import {
  AiVideoCtaLocationEnum,
  MIN_IMAGES_FOR_AI_VIDEO_GENERATION
} from '@feature/listing-creation/draft/media/mediaConstants'
import { pluralSuffix } from '@feature/listing-creation/gallery/pluralSuffix'
import { createAgentCheck } from '../../../../base/network/createAgentCheck'
import { EventsActions, GalleryActions } from '../../store/actions'
import type { Lcv3Store } from '../../store/Lcv3Store'
import { trackAiVideoIntentFailure, trackSetAiVideoIntent } from '../../tracking/trackers'
import { showErrorAlert, showSuccessAlert } from '../sections/alerts'
import { fetchAiVideoGenerationIntent, updateAiVideoGenerationIntent } from './aiRequests'
import { getHasMinimumImagesForAiVideo, getValidImages } from './aiVideoOffer'

const setRequested = (store: Lcv3Store, isAiVideoRequested: boolean) =>
  store.galleryDispatch({ type: GalleryActions.UpdateGallery, payload: { isAiVideoRequested } })

const wasRequested = async (listingId: number) => (await fetchAiVideoGenerationIntent(listingId)).generateVideo === true

/** Checks whether the agent has already requested an AI video. */
export async function getAiVideoIntent(store: Lcv3Store): Promise<void> {
  const { id } = store.listing.data
  if (id && (await wasRequested(id).catch(() => false))) setRequested(store, true)
}

/** Requests an AI video and shows the outcome. */
async function setAiVideoIntent(store: Lcv3Store): Promise<void> {
  const { id, media } = store.listing.data
  if (!id || store.gallery.isAiVideoRequested) return
  if (!getHasMinimumImagesForAiVideo(media.listing)) {
    void trackAiVideoIntentFailure('not enough photos', store)
    const missingImages = MIN_IMAGES_FOR_AI_VIDEO_GENERATION - getValidImages(media.listing).length
    showErrorAlert(store, 'ai_video_generation_intent.failure.sub_heading', {
      headingId: `ai_video_generation_intent.failure.heading.${pluralSuffix(missingImages)}`,
      values: { missingImages }
    })
    return
  }
  const isSameAgent = createAgentCheck()
  // Set before the request, so that the video isn't offered again meanwhile.
  setRequested(store, true)
  const { outcome } = await sendChange({
    send: () => updateAiVideoGenerationIntent(id),
    isDone: async () => (isSameAgent() ? wasRequested(id) : undefined),
    once: `AI video of listing ${id}`
  })
  if (outcome !== 'done') setRequested(store, false)
  if (!isSameAgent()) return
  if (outcome === 'done') {
    showSuccessAlert(store, 'ai_video_generation.success')
    store.eventsDispatch({
      type: EventsActions.UpdateEventProperty,
      payload: { key: 'hasAiVideoGenerationIntent', value: true }
    })
  } else if (outcome === 'unknown') {
    showErrorAlert(store, 'ai_video_generation.unknown', {
      color: 'orange',
      headingId: 'ai_video_generation.unknown.heading',
      autoHide: false
    })
  } else {
    void trackAiVideoIntentFailure('technical failure(server error)', store)
    showErrorAlert(store, 'ai_video_generation.failure.technical')
  }
}

/** Requests an AI video, and tracks which button was used. */
export async function requestAiVideo(location: AiVideoCtaLocationEnum, store: Lcv3Store): Promise<void> {
  const isSameAgent = createAgentCheck()
  await setAiVideoIntent(store)
  if (!isSameAgent()) return
  store.eventsDispatch({
    type: EventsActions.UpdateEventProperty,
    payload: { key: 'aiVideoCTALocation', value: location }
  })
  await trackSetAiVideoIntent(location, store)
}
