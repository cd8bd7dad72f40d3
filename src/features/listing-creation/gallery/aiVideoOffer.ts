import { atom } from 'jotai'
import { currentUserAtom } from '../flow/accountAtoms'
import { draftFieldFamily } from '../flow/draftAtoms'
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
