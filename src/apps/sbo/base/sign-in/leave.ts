import { leaveOpeningLink } from '../links/openingLink'
import { Application } from '../services/Application'
import { KEY } from '../storage/KEY'
import { records } from '../storage/records'
import { signOut } from './signOut'

/** Starts the app again for another agent, or for none. */
export function startAnew(): Promise<void> {
  leaveOpeningLink()
  return Application.restart()
}

let leaving: Promise<void> | undefined

/** Signs the agent out and starts the app again, so that nothing of theirs remains in memory. */
export function leave(): Promise<void> {
  leaving ??= signOut()
    .then(startAnew)
    .finally(() => {
      leaving = undefined
    })
  return leaving
}

/** The same for an agent whose sign-in a service has ended. The sign-in screen says so, once the app has started again. */
export const leaveEnded = (): Promise<void> =>
  records
    .setItem(KEY.signInHasEnded, true)
    .catch(() => undefined)
    .then(leave)
