import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { atom } from 'jotai'
import { PreviewMode } from '../PreviewMode'

/** A film of the phone by its address there, or a linked one by its player's address and without a type. */
export type NewVideo = Pick<CoverMedia, 'mediaUrl' | 'mimeType'>

export const videoPreviewModeAtom = atom<PreviewMode>(PreviewMode.New)
/** The stored film has been deleted. */
export const isVideoMarkedForDeletionAtom = atom(false)
/** The film that was chosen last. */
export const recentlyUploadedVideoAtom = atom<NewVideo | null>(null)
export const isVideoFromLinkAtom = atom(false)

export const resetVideoPreviewStateAtom = atom(null, (_get, set) => {
  set(videoPreviewModeAtom, PreviewMode.New)
  set(isVideoMarkedForDeletionAtom, false)
  set(recentlyUploadedVideoAtom, null)
  set(isVideoFromLinkAtom, false)
})
