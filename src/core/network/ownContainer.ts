import { key } from '@core/container/container'
import type { Container } from 'inversify'
import { AuthTokenRecord } from './AuthTokenRecord'
import { sameAgent } from './sameAgent'

/** Where it is bound, no request goes out once it gives false. */
export const isOwnersId = key<() => boolean>('isOwners')
const ownContainerId = key<() => Container>('ownContainer')

/** Binds a container to the signed-in agent: whatever comes of it sends nothing more once they have left. */
export function bindToAgent(container: Container): Container {
  container.bind(isOwnersId).toConstantValue(sameAgent(container.get(AuthTokenRecord)))
  return container
}

/** Lets each agent have a container of their own beside this one, which belongs to nobody. */
export function allowOwnContainers(container: Container, create: () => Container): void {
  let newest: Container | undefined
  container.bind(ownContainerId).toConstantValue(() => {
    if (!container.get(AuthTokenRecord).exist()) return container
    if (!newest?.get(isOwnersId)()) newest = bindToAgent(create())
    return newest
  })
}

/** The container for all that the signed-in agent begins now. */
export const ownContainer = (container: Container): Container =>
  container.isBound(ownContainerId) ? container.get(ownContainerId)() : container
