import type { PostDraft, ProfilePost } from '@core/agent-profile/ProfilePost'
import { transient } from '@core/container/container'
import { multipart } from '@core/network/multipart'
import type { LocalFile } from '@platform/files/LocalFile'
import type { ModerationResponse } from '@service/datascience-ruvane/MediaModeratingApi'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import { ProfileUseCase } from '../data/ProfileUseCase'
import { createOnce, type PublishAttempt } from '../data/publishing'

type Id = number | string

@transient(AgentProfileRepository)
export class CreateAgentPostUseCase extends ProfileUseCase<[PostDraft, PublishAttempt, readonly ProfilePost[]], void> {
  protected run(draft: PostDraft, attempt: PublishAttempt, currentPosts: readonly ProfilePost[]) {
    return createOnce(this.profiles, attempt, {
      draft,
      send: post => this.profiles.createPost(post),
      deleteItem: id => this.profiles.deletePost(id),
      currentItems: currentPosts,
      getItems: profile => profile.posts,
      fields: ['title', 'description', 'link']
    })
  }
}

@transient(AgentProfileRepository)
export class UpdateAgentPostUseCase extends ProfileUseCase<[Partial<PostDraft>, Id], void> {
  protected async run(changes: Partial<PostDraft>, postId: Id) {
    await this.profiles.updatePost(changes, postId)
  }
}

@transient(AgentProfileRepository)
export class DeleteAgentPostUseCase extends ProfileUseCase<[Id], void> {
  protected async run(postId: Id) {
    await this.profiles.deletePost(postId)
  }
}

@transient(AgentProfileRepository)
export class UploadDocumentModerationUseCase extends ProfileUseCase<[LocalFile], ModerationResponse> {
  protected async run(file: LocalFile) {
    return this.profiles.loadDocumentForModeration(await multipart({ file }))
  }
}
