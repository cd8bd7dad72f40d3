import { AgentSignedOutError } from '@core/network/createAgentCheck'
import { createActionAtoms } from '@core/results/createActionAtoms'
import { failure, Loading, type Result, success } from '@core/results/Result'
import { invokeAtom } from '@core/results/rootContainer'
import type { ModerationResponse } from '@service/datascience-ruvane/MediaModeratingApi'
import { atom } from 'jotai'
import { combineLatest, map, of } from 'rxjs'
import { agentIdAtom } from '../../state/hostAtoms'
import { agentProfileAtom } from '../../state/profileAtoms'
import { normalizeMediaIds } from '../media/normalizeMediaIds'
import {
  type CoverCrop,
  CropAgentMediaUseCase,
  DeleteAgentMediaUseCase,
  type ImageToModerate,
  ModerateImageUseCase
} from './coverUseCases'
import { type CoverToSave, RestoreCoverUseCase, UploadAgentMediaBatchUseCase } from './UploadAgentMediaBatchUseCase'

/** IDs of the media in the stored cover. */
export const mediaIds = atom(get =>
  normalizeMediaIds(get(agentProfileAtom)?.backgroundMedia?.map(({ mediaId }) => mediaId))
)

/**
 * Replaces the cover, or saves the changes to a slideshow. Despite the name `deleteThenUploadAction`, new media are
 * uploaded before old ones are deleted.
 */
export const replaceSlideshowAtoms = createActionAtoms((invoke, get, cover: Omit<CoverToSave, 'agentId'>) =>
  invoke(UploadAgentMediaBatchUseCase, { ...cover, agentId: get(agentIdAtom) })
)
export const [deleteThenUploadAction, deleteThenUploadResultAtom] = replaceSlideshowAtoms

/**
 * Write to this atom when a preview closes, and when the profile opens. After a failed or interrupted save, it deletes
 * the uploaded part of the new cover.
 */
export const restoreCoverAtom = atom(null, (get, _set, onFailed?: () => void) => {
  get(invokeAtom)(RestoreCoverUseCase, get(agentIdAtom)).subscribe(result => {
    if (result.status === 'failure' && !(result.exception instanceof AgentSignedOutError)) onFailed?.()
  })
})

export const cropAgentMediaAtoms = createActionAtoms((invoke, _get, crop: CoverCrop) =>
  invoke(CropAgentMediaUseCase, crop)
)
export const [cropAgentMediaAction, cropAgentMediaResultAtom] = cropAgentMediaAtoms

interface MediaToDelete {
  mediaIds: readonly number[]
  agentId: number | string
}

/** Deletes several media items. Succeeds once all of them have been deleted. */
export const deleteMultipleAgentMediaAtoms = createActionAtoms(
  (invoke, _get, { mediaIds: ids, agentId }: MediaToDelete) =>
    ids.length === 0
      ? of(success())
      : combineLatest(ids.map(id => invoke(DeleteAgentMediaUseCase, { id, agentId }))).pipe(map(combineResults))
)
export const [deleteMultipleAgentMediaAction, deleteMultipleAgentMediaResultAtom] = deleteMultipleAgentMediaAtoms

function combineResults(results: Result<unknown>[]): Result<void> {
  if (results.some(({ status }) => status === 'loading')) return Loading
  const failed = results.find(result => result.status === 'failure')
  return failed ? failure(failed.exception) : success()
}

/** Timeout for moderation, in ms. A cover can be saved without a moderation result. */
const moderationTimeout = 60_000

export const moderateImageAtoms = createActionAtoms((invoke, _get, image: ImageToModerate) =>
  invoke(ModerateImageUseCase, image, moderationTimeout)
)
export const [moderateImageRequestAction, moderateImageResultAtom] = moderateImageAtoms

/**
 * Returns the moderation decision, or undefined if the response has none. "suspend" means that the image is refused.
 */
export const decisionOf = (response?: ModerationResponse): string | undefined =>
  (response && 'data' in response ? response.data : response)?.decision

export type ModerationStatus = 'loading' | 'pass' | 'suspend' | 'review' | 'error'

const statusOf = (result: Result<ModerationResponse>): ModerationStatus => {
  if (result.status !== 'success') return result.status === 'loading' ? 'loading' : 'error'
  const decision = decisionOf(result.data)
  return decision === 'pass' || decision === 'suspend' || decision === 'review' ? decision : 'error'
}

const statusesAtom = atom<Readonly<Record<string, ModerationStatus>>>({})

/** Moderation status by the image's key. */
export const moderateImagesStatusAtom = atom(get => get(statusesAtom))

export const moderateImagesRequestAction = atom(
  null,
  (get, set, images: readonly (ImageToModerate & { key: string })[]) => {
    const invoke = get(invokeAtom)
    for (const { key, ...image } of images) {
      invoke(ModerateImageUseCase, image, moderationTimeout).subscribe(result =>
        set(statusesAtom, statuses => ({ ...statuses, [key]: statusOf(result) }))
      )
    }
  }
)
