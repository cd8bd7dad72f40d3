import { transient } from '@core/container/container'
import { XClientAuth } from '@core/environment/XClientAuth'
import type { HttpClient } from '@core/network/HttpClient'
import { multipart, uploadTimeout } from '@core/network/multipart'
import { path } from '@core/network/path'
import { BuildProfile } from '@platform/build/BuildProfile'
import { bffClientId } from '../bff/BffModule'
import { regions } from '../defaults'
import { sf2ClientId } from '../sf2/Sf2Module'
import { mediaClientId } from './MediaModule'
import type { AgentMediaForm, AgentMediaResponse, ListingMediaForm, ListingMediaResponse } from './MediaUpload'

type Id = number | string

/**
 * Manages photos and videos. The media service handles those of agents, and two other services handle those of
 * listings.
 */
@transient(mediaClientId, bffClientId, sf2ClientId, XClientAuth)
export class MediaApi {
  constructor(
    private client: HttpClient,
    private bff: HttpClient,
    private sf2: HttpClient,
    private clientAuth: XClientAuth
  ) {}

  async uploadAgentMedia(form: AgentMediaForm): Promise<AgentMediaResponse> {
    return this.client.post('v1/media', { body: await multipart(form), timeout: uploadTimeout })
  }

  deleteAgentMedia(mediaId: Id, userId: Id): Promise<unknown> {
    return this.client.delete(path`v1/media/${mediaId}`, { headers: editedBy(userId) })
  }

  /** Uploads a link to a video or virtual tour. */
  async uploadEmbeddedMedia(form: ListingMediaForm): Promise<ListingMediaResponse> {
    return this.sf2.post('v0/media', { body: await multipart(form) })
  }

  deleteMedia(mediaId: Id, userId: Id): Promise<unknown> {
    const json = { region: regions[BuildProfile.current], mediaId: String(mediaId) }
    return this.bff.delete('v1/media', { json, headers: editedBy(userId) })
  }

  /** Changes a media item's caption. `item` is the complete record with the new caption. */
  updateMedia(mediaId: Id, item: { caption: string }, userId: Id): Promise<unknown> {
    return this.sf2.put(path`v0/media/${mediaId}`, { json: item, headers: editedBy(userId) })
  }

  /** Rotates a picture to this angle, in degrees. */
  rotateMedia(mediaId: Id, angle: number): Promise<unknown> {
    return this.bff.post('v1/media/rotate', { json: { data: [{ mediaId, angle }] } })
  }

  appealMedia(mediaId: Id, comment: string): Promise<unknown> {
    return this.sf2.post(path`v1/media/moderation/status/${mediaId}/appeal`, {
      json: { mediaId, comment, doPledge: 'true' },
      headers: this.clientAuth.headers()
    })
  }

  setMediaAsCover(mediaId: Id): Promise<unknown> {
    return this.bff.post(path`v1/media/coverMedia/${mediaId}`)
  }
}

const editedBy = (userId: Id) => ({ 'x-logger-edited-by': String(userId) })
