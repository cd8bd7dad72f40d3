import { atom } from 'jotai'
import { MIN_IMAGES_FOR_AI_VIDEO_GENERATION } from '../draft/media/mediaConstants'
import { currentUserAtom } from '../flow/accountAtoms'
import { draftFieldFamily } from '../flow/draftAtoms'
import { galleryUIAtom } from './galleryUIAtom'
import { hasAiVideoIntentAtom } from './operations/aiVideoAtoms'
import { getCanNudgeForAiVideo } from './upload-cards/getCanNudgeForAiVideo'

/** The draft's fields that decide whether an AI video is offered. */
export const describedDraftAtom = atom(get => ({
  statusCode: get(draftFieldFamily('statusCode')),
  primaryDescriptionText: get(draftFieldFamily('primaryDescriptionText')),
  propertySubType: get(draftFieldFamily('propertySubType'))
}))

/** Whether the agent can request a video made from the listing's photos. */
export const canRequestAiVideoAtom = atom(
  get => !get(hasAiVideoIntentAtom) && getCanNudgeForAiVideo(get(currentUserAtom), get(describedDraftAtom), true)
)

/** Whether there are enough photos for an AI video. Suspended photos don't count. */
export const hasPhotosForAiVideoAtom = atom(
  get => get(galleryUIAtom).validImages.length >= MIN_IMAGES_FOR_AI_VIDEO_GENERATION
)
