import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const experimentAgentClientId = key<HttpClient>('experimentAgentClient')

@singleton()
export class ExperimentAgentEndpoint extends ServiceEndpoint {
  override service = 'experiment-agent'
}
export const InternalExperimentAgentEndpoint = internalEndpoint(ExperimentAgentEndpoint)

export const ExperimentAgentModule = serviceModule(experimentAgentClientId, ExperimentAgentEndpoint)
export const InternalExperimentAgentModule = internalModule(ExperimentAgentEndpoint, InternalExperimentAgentEndpoint)
