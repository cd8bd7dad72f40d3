import { MediaStatus } from '../../draft/media/MediaSection'
import { MediaUploadCardStatus, MIN_IMAGES_FOR_AI_VIDEO_GENERATION } from '../../draft/media/mediaConstants'
import { pluralSuffix } from '../pluralSuffix'
import type { MediaUploadCardState } from '../views/types'
import { type DescribedDraft, getCanNudgeForAiVideo } from './getCanNudgeForAiVideo'
import type { uploadCards } from './texts/en'

export type UploadCardText = keyof typeof uploadCards
type Translate = (key: UploadCardText, values?: Record<string, unknown>) => string

const { Idle, Success, Error: Failed } = MediaUploadCardStatus

/** Returns the state of the photo card. `added` includes suspended photos. */
export function getImagesUploadCardState(
  added: number,
  photosSuspended: number,
  minUnitPhotos: number,
  translate: Translate
): MediaUploadCardState {
  const valid = added - photosSuspended
  const addedText = (photosAdded: number) =>
    translate(`upload_images_card_sub_heading_added_${pluralSuffix(photosAdded)}`, { photosAdded })
  if (photosSuspended > 0) {
    const suspended = translate(`upload_images_card_sub_heading_suspended_${pluralSuffix(photosSuspended)}`, {
      photosSuspended
    })
    return { subHeading: valid > 0 ? { added: addedText(valid), suspended } : suspended, status: Failed }
  }
  if (added > 0) return { subHeading: addedText(added), status: Success }
  return { subHeading: translate('upload_images_card_sub_heading_required', { minUnitPhotos }), status: Idle }
}

export function getFloorplansUploadCardState(
  ofListing: number,
  pickedFromLibrary: number,
  floorplansAvailable: number,
  floorplansSuspended: number,
  translate: Translate
): MediaUploadCardState {
  const floorplansAdded = ofListing + pickedFromLibrary
  if (floorplansSuspended > 0) {
    const key = `upload_floorplans_card_sub_heading_suspended_${pluralSuffix(floorplansSuspended)}` as const
    return { subHeading: translate(key, { floorplansSuspended }), status: Failed }
  }
  if (floorplansAdded > 0) {
    const key = `upload_floorplans_card_sub_heading_added_${pluralSuffix(floorplansAdded)}` as const
    return { subHeading: translate(key, { floorplansAdded }), status: Success }
  }
  if (floorplansAvailable > 0) {
    const key = `upload_floorplans_card_sub_heading_available_in_library_${pluralSuffix(floorplansAvailable)}` as const
    return { subHeading: translate(key, { floorplansAvailable }), status: Idle }
  }
  return { subHeading: translate('upload_floorplans_card_sub_heading_unavailable_in_library'), status: Idle }
}

const isAiVideo = ({ type }: { readonly type?: string | null }) => type === 'AI_VIDEO'

export function getVideosUploadCardState(
  videos: readonly { readonly type?: string | null }[],
  photos: readonly { readonly statusCode?: string | null }[],
  hasAiVideoIntent: boolean,
  translate: Translate,
  agent: Parameters<typeof getCanNudgeForAiVideo>[0],
  draft: DescribedDraft | null | undefined,
  isAiVideoOffered: boolean | undefined
): MediaUploadCardState {
  const videosAdded = videos.length
  if (videosAdded > 0) {
    const added = translate(`upload_videos_card_sub_heading_added_${pluralSuffix(videosAdded)}`, { videosAdded })
    const isGenerating = hasAiVideoIntent && !videos.some(isAiVideo)
    const generatingText = isGenerating
      ? ` ${translate('upload_videos_card_sub_heading_generating_ai_video_hasVideos')}`
      : ''
    return { subHeading: added + generatingText, status: Success }
  }
  const idleState = (key: UploadCardText) => ({ subHeading: translate(key), status: Idle })
  if (hasAiVideoIntent) return idleState('upload_videos_card_sub_heading_generating_ai_video_hasNoVideos')
  if (!getCanNudgeForAiVideo(agent, draft, isAiVideoOffered)) return idleState('upload_videos_card_sub_heading_initial')
  const valid = photos.filter(({ statusCode }) => statusCode !== MediaStatus.Suspended)
  return idleState(
    valid.length >= MIN_IMAGES_FOR_AI_VIDEO_GENERATION
      ? 'upload_videos_card_sub_heading_can_generate_ai_video'
      : 'upload_videos_card_sub_heading_has_minimum_characters_for_ai_video'
  )
}

export function getVirtualToursUploadCardState(virtualToursAdded: number, translate: Translate): MediaUploadCardState {
  if (virtualToursAdded < 1)
    return { subHeading: translate('upload_virtual_tours_card_sub_heading_initial'), status: Idle }
  const key = `upload_virtual_tours_card_sub_heading_added_${pluralSuffix(virtualToursAdded)}` as const
  return { subHeading: translate(key, { virtualToursAdded }), status: Success }
}
