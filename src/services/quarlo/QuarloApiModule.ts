import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { ContainerModule } from 'inversify'
import { regionQuery } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const quarloClientId = key<HttpClient>('quarloClient')
export const quarloEntitlementsClientId = key<HttpClient>('quarloEntitlementsClient')

@singleton()
export class QuarloEndpoint extends ServiceEndpoint {
  override service = 'quarlo'
}
export const InternalQuarloEndpoint = internalEndpoint(QuarloEndpoint)

@singleton()
export class QuarloEntitlementsEndpoint extends ServiceEndpoint {
  override service = 'agent-insights'
}
export const InternalQuarloEntitlementsEndpoint = internalEndpoint(QuarloEntitlementsEndpoint)

export const QuarloApiModule = combineModules(
  serviceModule(quarloClientId, QuarloEndpoint),
  serviceModule(quarloEntitlementsClientId, QuarloEntitlementsEndpoint, regionQuery)
)
export const InternalQuarloApiModule = combineModules(
  internalModule(QuarloEndpoint, InternalQuarloEndpoint),
  internalModule(QuarloEntitlementsEndpoint, InternalQuarloEntitlementsEndpoint)
)

function combineModules(...modules: ContainerModule[]) {
  return new ContainerModule(options => {
    for (const module of modules) module.load(options)
  })
}
