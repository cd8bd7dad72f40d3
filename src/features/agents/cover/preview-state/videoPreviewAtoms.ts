import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { atom } from 'jotai'
import { PreviewMode } from '../PreviewMode'

/** A video on the phone with its local URI, or a linked one with its player's URL and no MIME type. */
export type NewVideo = Pick<CoverMedia, 'mediaUrl' | 'mimeType'>

export const videoPreviewModeAtom = atom<PreviewMode>(PreviewMode.New)
/** Whether the service has already deleted the stored video. The preview then closes. */
export const isVideoMarkedForDeletionAtom = atom(false)
/** The video that was selected last. */
export const recentlyUploadedVideoAtom = atom<NewVideo | null>(null)
export const isVideoFromLinkAtom = atom(false)

export const resetVideoPreviewStateAtom = atom(null, (_get, set) => {
  set(videoPreviewModeAtom, PreviewMode.New)
  set(isVideoMarkedForDeletionAtom, false)
  set(recentlyUploadedVideoAtom, null)
  set(isVideoFromLinkAtom, false)
})
