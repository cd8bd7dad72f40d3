import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const contentValidatorClientId = key<HttpClient>('contentValidatorClient')

@singleton()
export class ContentValidatorEndpoint extends ServiceEndpoint {
  override service = 'content-validator'
}
export const InternalContentValidatorEndpoint = internalEndpoint(ContentValidatorEndpoint)

export const ContentValidatorModule = serviceModule(contentValidatorClientId, ContentValidatorEndpoint)
export const InternalContentValidatorModule = internalModule(ContentValidatorEndpoint, InternalContentValidatorEndpoint)
