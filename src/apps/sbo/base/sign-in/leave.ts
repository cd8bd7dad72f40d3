import { keepOpeningLinkDone } from '../links/openingLink'
import { Application } from '../services/Application'
import { signOut } from './signOut'

let leaving: Promise<void> | undefined

/** Signs the agent out and starts the app again, so that nothing of theirs remains in memory. */
export function leave(): Promise<void> {
  leaving ??= signOut()
    .then(() => keepOpeningLinkDone().catch(() => undefined))
    .then(Application.restart)
    .finally(() => {
      leaving = undefined
    })
  return leaving
}
