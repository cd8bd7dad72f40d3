import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { multipart, uploadTimeout } from '@core/network/multipart'
import { path } from '@core/network/path'
import { mediaClientId } from './MediaModule'
import type { AgentMediaAnswer, AgentMediaForm } from './MediaUpload'

type Id = number | string

/** Changes what stands on an agent's public profile. */
@transient(mediaClientId)
export class MediaApi {
  constructor(private client: HttpClient) {}

  async uploadAgentMedia(form: AgentMediaForm): Promise<AgentMediaAnswer> {
    return this.client.post('v1/media', { body: await multipart(form), timeout: uploadTimeout })
  }

  deleteAgentMedia(mediaId: Id, userId: Id): Promise<unknown> {
    return this.client.delete(path`v1/media/${mediaId}`, { headers: { 'x-logger-edited-by': String(userId) } })
  }
}
