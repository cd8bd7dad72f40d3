import { transient } from '@core/container/container'
import type { PhotoChange } from '@service/marketplace-bff/AgentProfileApi'
import type { AgentMediaForm, AgentMediaResponse } from '@service/media/MediaUpload'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import { ProfileUseCase } from '../data/ProfileUseCase'

export type NewPhoto = Omit<AgentMediaForm, 'mediaClass'>

@transient(AgentProfileRepository)
export class PostNewAgentProfilePictureUseCase extends ProfileUseCase<[NewPhoto], AgentMediaResponse> {
  protected run(photo: NewPhoto) {
    return this.profiles.postNewAgentProfilePicture(photo)
  }
}

@transient(AgentProfileRepository)
export class UpdatePhotoUseCase extends ProfileUseCase<[PhotoChange], unknown> {
  protected run(change: PhotoChange) {
    return this.profiles.updatePhoto(change)
  }
}

@transient(AgentProfileRepository)
export class DeletePhotoUseCase extends ProfileUseCase<[{ id: number; agentId: string }], void> {
  protected run({ id, agentId }: { id: number; agentId: string }) {
    return this.profiles.deletePhoto(id, agentId)
  }
}
