import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { regionQuery } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const mediaClientId = key<HttpClient>('mediaClient')

@singleton()
export class MediaEndpoint extends ServiceEndpoint {
  override service = 'media'
}
export const InternalMediaEndpoint = internalEndpoint(MediaEndpoint)

export const MediaModule = serviceModule(mediaClientId, MediaEndpoint, regionQuery)
export const InternalMediaModule = internalModule(MediaEndpoint, InternalMediaEndpoint)
