import { transient } from '@core/container/container'
import { multipart } from '@core/network/multipart'
import type { LocalFile } from '@platform/files/LocalFile'
import type { AgentMedia, LinkedMediaResponse } from '@service/bff/BffApi'
import type { ModerationResponse } from '@service/datascience-ruvane/MediaModeratingApi'
import { AgentProfileRepository } from '../../data/AgentProfileRepository'
import { ProfileUseCase } from '../../data/ProfileUseCase'
import { CoverAttempt } from './CoverAttempt'

export interface CoverCrop {
  mediaId: string
  cropRequest: { modifiedFile: LocalFile; agentId: string }
}

@transient(AgentProfileRepository)
export class CropAgentMediaUseCase extends ProfileUseCase<[CoverCrop], AgentMedia> {
  protected run({ mediaId, cropRequest }: CoverCrop) {
    return this.profiles.cropAgentCoverMedia(mediaId, cropRequest)
  }
}

type MediaToDelete = { id: number; agentId: number | string }

@transient(AgentProfileRepository, CoverAttempt)
export class DeleteAgentMediaUseCase extends ProfileUseCase<[MediaToDelete], unknown> {
  constructor(
    profiles: AgentProfileRepository,
    private attempt: CoverAttempt
  ) {
    super(profiles)
  }

  protected async run({ id, agentId }: MediaToDelete) {
    const response = await this.profiles.deleteAgentCoverMedia(id, String(agentId))
    this.attempt.recordDeleted(id)
    return response
  }
}

/** `name` includes the file extension. */
export type ImageToModerate = { uri: string } & Partial<LocalFile>

@transient(AgentProfileRepository)
export class ModerateImageUseCase extends ProfileUseCase<[ImageToModerate, timeout?: number], ModerationResponse> {
  protected async run({ uri, name = 'image.jpg', type = 'image/jpeg' }: ImageToModerate, timeout?: number) {
    return this.profiles.loadMediaForModeration(await multipart({ file: { uri, name, type } }), timeout)
  }
}

@transient(AgentProfileRepository)
export class ValidateLinkedMediaUseCase extends ProfileUseCase<[html: string], LinkedMediaResponse> {
  protected run(html: string) {
    return this.profiles.validateLinkedMedia(html)
  }
}
