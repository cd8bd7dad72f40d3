import type { ProfileMedia } from '@core/agent-profile/AgentProfile'
import { createActionAtoms } from '@core/results/createActionAtoms'
import type { Result } from '@core/results/Result'
import type { ModerationResponse } from '@service/datascience-ruvane/MediaModeratingApi'
import { atom } from 'jotai'
import { decisionOf } from '../../cover/saving/coverAtoms'
import { ModerateImageUseCase } from '../../cover/saving/coverUseCases'
import { pickedFile } from '../../parts/pickedFiles'
import { UploadDocumentModerationUseCase } from '../postUseCases'

/** Moderates the image or document of a post before it is published. */
export const [uploadMediaModerationAction, mediaModerationResultAtom, resetModerationAtom] = createActionAtoms(
  (invoke, _get, { mediaUrl: uri, mimeType: type }: ProfileMedia) => {
    const { name } = pickedFile(uri)
    return type.startsWith('image/')
      ? invoke(ModerateImageUseCase, { uri, name: name || 'image.jpg', type })
      : invoke(UploadDocumentModerationUseCase, { uri, name: name || 'document.pdf', type })
  }
)

export const deriveModerationStatus = (result: Result<ModerationResponse> | undefined) => {
  const isSuspended = result?.status === 'success' && decisionOf(result.data) === 'suspend'
  return {
    isLoading: result?.status === 'loading',
    isSuspended,
    hasFailed: result?.status === 'failure',
    isPassed: result?.status === 'success' && !isSuspended
  }
}

export const moderationAtom = atom(get => deriveModerationStatus(get(mediaModerationResultAtom)))
