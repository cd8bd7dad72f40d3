import { key } from '@core/container/container'
import type { Container } from 'inversify'
import { AuthTokenRecord } from './AuthTokenRecord'
import { createAgentCheck } from './createAgentCheck'

/**
 * Injection key of an optional function that returns whether the agent this container was created for is still signed
 * in. If not, no more requests are sent.
 */
export const isOwnerSignedInId = key<() => boolean>('isOwnerSignedIn')
const ownContainerId = key<() => Container>('agentContainer')

/**
 * Binds a container to the signed-in agent. Once the agent has signed out, objects from this container send no
 * requests.
 */
export function bindToAgent(container: Container): Container {
  container.bind(isOwnerSignedInId).toConstantValue(createAgentCheck(container.get(AuthTokenRecord)))
  return container
}

/**
 * Makes `agentContainer` return a separate container for each agent, and `container` itself while nobody is signed in.
 */
export function enableAgentContainers(container: Container, create: () => Container): void {
  let newest: Container | undefined
  container.bind(ownContainerId).toConstantValue(() => {
    if (!container.get(AuthTokenRecord).exist()) return container
    if (!newest?.get(isOwnerSignedInId)()) newest = bindToAgent(create())
    return newest
  })
}

/** Returns the dependency injection container of the signed-in agent. Call this again after each sign-in. */
export const agentContainer = (container: Container): Container =>
  container.isBound(ownContainerId) ? container.get(ownContainerId)() : container
