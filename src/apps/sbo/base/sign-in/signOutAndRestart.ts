import { clearOpeningLink } from '../links/openingLink'
import { Application } from '../services/Application'
import { KEY } from '../storage/KEY'
import { records } from '../storage/records'
import { signOut } from './signOut'

/** Restarts the app, because another agent has signed in or nobody is signed in any more. */
export function restartApp(): Promise<void> {
  clearOpeningLink()
  return Application.restart()
}

let pendingSignOut: Promise<void> | undefined

/** Signs the agent out and restarts the app, so that none of their data stays in memory. */
export function signOutAndRestart(): Promise<void> {
  pendingSignOut ??= signOut()
    .then(restartApp)
    .finally(() => {
      pendingSignOut = undefined
    })
  return pendingSignOut
}

/** Signs the agent out after their session has expired. After the restart, the sign-in screen explains this. */
export const signOutAfterExpiry = (): Promise<void> =>
  records
    .setItem(KEY.signInHasEnded, true)
    .catch(() => undefined)
    .then(signOutAndRestart)
