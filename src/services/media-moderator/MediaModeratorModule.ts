import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

const mediaModeratorClientId = key<HttpClient>('mediaModeratorClient')

@singleton()
export class MediaModeratorEndpoint extends ServiceEndpoint {
  override service = 'media-moderator'
}
export const InternalMediaModeratorEndpoint = internalEndpoint(MediaModeratorEndpoint)

export const MediaModeratorModule = serviceModule(mediaModeratorClientId, MediaModeratorEndpoint)
export const InternalMediaModeratorModule = internalModule(MediaModeratorEndpoint, InternalMediaModeratorEndpoint)
