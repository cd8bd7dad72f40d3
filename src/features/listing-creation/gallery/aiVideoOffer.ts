import { atom } from 'jotai'
import { MIN_IMAGES_FOR_AI_VIDEO_GENERATION } from '../draft/media/mediaConstants'
import { currentUserAtom } from '../flow/accountAtoms'
import { draftFieldFamily } from '../flow/draftAtoms'
import { galleryUIAtom } from './galleryUIAtom'
import { hasAiVideoIntentAtom } from './operations/aiVideoAtoms'
import { getCanNudgeForAiVideo } from './upload-cards/getCanNudgeForAiVideo'

/** What decides on the offer, without the rest of the draft. */
export const describedDraftAtom = atom(get => ({
  statusCode: get(draftFieldFamily('statusCode')),
  primaryDescriptionText: get(draftFieldFamily('primaryDescriptionText')),
  propertySubType: get(draftFieldFamily('propertySubType'))
}))

/** Whether the agent can ask for a video that is made of the listing's photos. */
export const canRequestAiVideoAtom = atom(
  get => !get(hasAiVideoIntentAtom) && getCanNudgeForAiVideo(get(currentUserAtom), get(describedDraftAtom), true)
)

/** Suspended photos do not count. */
export const hasPhotosForAiVideoAtom = atom(
  get => get(galleryUIAtom).validImages.length >= MIN_IMAGES_FOR_AI_VIDEO_GENERATION
)
