import { key } from '@core/container/container'
import type { Container } from 'inversify'
import { AuthTokenRecord } from './AuthTokenRecord'
import { createAgentCheck } from './createAgentCheck'

/** Key of an optional function. Once the function returns false, no more requests are sent. */
export const isOwnerSignedInId = key<() => boolean>('isOwnerSignedIn')
const ownContainerId = key<() => Container>('agentContainer')

/** Binds a container to the signed-in agent. After a sign-out, nothing that it created sends any more requests. */
export function bindToAgent(container: Container): Container {
  container.bind(isOwnerSignedInId).toConstantValue(createAgentCheck(container.get(AuthTokenRecord)))
  return container
}

/**
 * Makes `agentContainer` return a separate container for each agent. `container` itself is for when nobody is signed
 * in.
 */
export function enableAgentContainers(container: Container, create: () => Container): void {
  let newest: Container | undefined
  container.bind(ownContainerId).toConstantValue(() => {
    if (!container.get(AuthTokenRecord).exist()) return container
    if (!newest?.get(isOwnerSignedInId)()) newest = bindToAgent(create())
    return newest
  })
}

/** The container for everything that the signed-in agent starts from now on. */
export const agentContainer = (container: Container): Container =>
  container.isBound(ownContainerId) ? container.get(ownContainerId)() : container
