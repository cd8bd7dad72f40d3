import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { multipart, uploadTimeout } from '@core/network/multipart'
import { path } from '@core/network/path'
import { mediaClientId } from './MediaModule'
import type { AgentMediaAnswer, AgentMediaForm, ListingMediaAnswer, ListingMediaForm } from './MediaUpload'

type Id = number | string

@transient(mediaClientId)
export class MediaApi {
  constructor(private client: HttpClient) {}

  async uploadEmbeddedMedia(form: ListingMediaForm): Promise<ListingMediaAnswer> {
    return this.client.post('v1/media', { body: await multipart(form) })
  }

  async uploadAgentMedia(form: AgentMediaForm): Promise<AgentMediaAnswer> {
    return this.client.post('v1/media', { body: await multipart(form), timeout: uploadTimeout })
  }

  deleteMedia(mediaId: Id, userId: Id): Promise<unknown> {
    return this.client.delete(path`v1/media/${mediaId}`, { headers: editedBy(userId) })
  }

  updateMedia(mediaId: Id, item: { caption: string }, userId: string): Promise<unknown> {
    return this.client.put(path`v1/media/${mediaId}`, { json: item, headers: editedBy(userId) })
  }

  /** Turns a picture to this angle, in degrees. */
  rotateMedia(mediaId: Id, rotationAngle: number, userId: Id): Promise<unknown> {
    return this.client.put(path`v1/media/${mediaId}/rotation`, { json: { rotationAngle }, headers: editedBy(userId) })
  }

  appealMedia(mediaId: Id, comment: string): Promise<unknown> {
    return this.client.post(path`v1/media/${mediaId}/appeal`, { json: { comment } })
  }

  setMediaAsCover(mediaId: Id): Promise<unknown> {
    return this.client.post(path`v1/media/coverMedia/${mediaId}`)
  }
}

const editedBy = (userId: Id) => ({ 'x-logger-edited-by': String(userId) })
