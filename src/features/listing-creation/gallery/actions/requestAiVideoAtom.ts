import { atom } from 'jotai'
import { AiVideoCtaLocationEnum } from '../../draft/media/mediaConstants'
import { galleryEventsAtom } from '../galleryEvents'
import { updateAiVideoIntentActionAtom } from '../operations/aiVideoAtoms'
import { showResultAtom } from './showResultAtom'

export const requestAiVideoAtom = atom(null, async (_get, set) => {
  const isRequested = await set(showResultAtom, set(updateAiVideoIntentActionAtom, undefined), {
    success: 'ai_video_requested',
    failure: 'errors_could_not_request_ai_video'
  })
  if (!isRequested) return
  set(galleryEventsAtom, { hasAiVideoGenerationIntent: true, aiVideoCTALocation: AiVideoCtaLocationEnum.AddVideos })
})
