import type { PostDraft, ProfilePost } from '@core/agent-profile/ProfilePost'
import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import { marketplaceBffApiClientId } from './MarketplaceBffApiModule'

export interface PostResponse {
  isSuccess: boolean
  data: ProfilePost & { agentId: number }
}

@singleton(marketplaceBffApiClientId)
export class AgentPostsApi {
  constructor(private client: HttpClient) {}

  createPost(json: PostDraft): Promise<PostResponse> {
    return this.client.post('bff/agent/agent-profile/posts', { json })
  }

  updatePost(json: Partial<PostDraft>, postId: number | string): Promise<PostResponse> {
    return this.client.patch(path`bff/agent/agent-profile/posts/${postId}`, { json })
  }

  deletePost(postId: number | string): Promise<{ isSuccess: boolean }> {
    return this.client.delete(path`bff/agent/agent-profile/posts/${postId}/delete`)
  }
}
