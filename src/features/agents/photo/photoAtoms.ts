import { createActionAtoms } from '@core/results/createActionAtoms'
import type { PhotoChange } from '@service/marketplace-bff/AgentProfileApi'
import {
  DeletePhotoUseCase,
  type NewPhoto,
  PostNewAgentProfilePictureUseCase,
  UpdatePhotoUseCase
} from './photoUseCases'

export const postNewAgentProfilePictureAtoms = createActionAtoms((invoke, _get, photo: NewPhoto) =>
  invoke(PostNewAgentProfilePictureUseCase, photo)
)
export const [postNewAgentProfilePictureActionAtom, postNewAgentProfilePictureResultAtom] =
  postNewAgentProfilePictureAtoms

export const deletePhotoAtoms = createActionAtoms((invoke, _get, photo: { id: number; agentId: string }) =>
  invoke(DeletePhotoUseCase, photo)
)
export const [deletePhotoActionAtom, deletePhotoResultAtom] = deletePhotoAtoms

/** Makes an uploaded photo the profile photo, and saves its frame. */
export const updatePhotoAtoms = createActionAtoms((invoke, _get, change: PhotoChange) =>
  invoke(UpdatePhotoUseCase, change)
)
export const [updatePhotoActionAtom, updatePhotoResultAtom] = updatePhotoAtoms
