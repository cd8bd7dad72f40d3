import { key, transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const aiVideoClientId = key<HttpClient>('aiVideoClient')

@transient()
export class AiVideoEndpoint extends ServiceEndpoint {
  override service = 'ai-service'
}
export const InternalAiVideoEndpoint = internalEndpoint(AiVideoEndpoint)

export const AiVideoModule = serviceModule(aiVideoClientId, AiVideoEndpoint)
export const InternalAiVideoModule = internalModule(AiVideoEndpoint, InternalAiVideoEndpoint)
