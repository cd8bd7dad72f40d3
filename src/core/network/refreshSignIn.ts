import { flushProtectedStores, syncProtectedStores, withTabLock } from '@platform/protectedStore'
import { waitForPageUnload } from '@platform/waitForPageUnload'
import type { AuthToken, AuthTokenRecord } from './AuthTokenRecord'
import { agentOf } from './agentOf'

/** Refreshed tokens. If another tab has refreshed them, nothing else is known. */
export interface RefreshedSignIn extends AuthToken {
  accessTokenExpiresAt?: string
  refreshTokenExpiresAt?: string
  user?: object
}

/** The service's response, which may leave out what hasn't changed. */
export type RefreshResponse = Partial<RefreshedSignIn>

/** Thrown when the service itself has ended the sign-in, but not for a lost connection or an error of the gateway. */
export class SignInEndedError extends Error {
  override name = 'SignInEnded'
}

let pendingRefresh: Promise<RefreshedSignIn | undefined> | undefined

/**
 * Refreshes the tokens once for everyone who needs them: the flavour, the shared packages, and all tabs of a browser.
 * Resolves to undefined if the agent has signed out, or another one has signed in. Their sign-in is never replaced.
 */
export function refreshSignIn(
  record: AuthTokenRecord,
  expired: AuthToken,
  send: (refreshToken: string) => Promise<RefreshResponse>
): Promise<RefreshedSignIn | undefined> {
  pendingRefresh ??= withTabLock('renew-sign-in', () => refresh(record, expired, send)).finally(() => {
    pendingRefresh = undefined
  })
  return pendingRefresh.then(refreshed => (refreshed && isSameAgent(expired, refreshed) ? refreshed : undefined))
}

async function refresh(
  record: AuthTokenRecord,
  expired: AuthToken,
  send: (refreshToken: string) => Promise<RefreshResponse>
): Promise<RefreshedSignIn | undefined> {
  await syncProtectedStores()
  const current = record.get()
  if (!current || current.accessToken !== expired.accessToken) return current

  const isStillSignedIn = async () => {
    await syncProtectedStores()
    return record.get()?.refreshToken === current.refreshToken
  }
  // A service may accept a refresh token only once, so a lost response would end the sign-in.
  await waitForPageUnload()
  let response: RefreshResponse
  try {
    response = await send(current.refreshToken)
  } catch (error) {
    if (!(error instanceof SignInEndedError)) throw error
    // The rejection of an old token says nothing about the token that has replaced it.
    if (!(await isStillSignedIn())) return record.get()
    record.delete()
    await flushProtectedStores()
    throw error
  }
  const { accessToken } = response
  if (typeof accessToken !== 'string' || accessToken === '') throw new Error('The response contains no access token')
  if (!(await isStillSignedIn())) return record.get()

  const refreshToken = response.refreshToken || current.refreshToken
  // Services may return the same token while it is still valid.
  if (accessToken !== current.accessToken) successors.set(current.accessToken, accessToken)
  const { agentId } = record.get() ?? current
  record.set({ accessToken, refreshToken, agentId })
  await flushProtectedStores()
  return { ...response, accessToken, refreshToken }
}

/** The replacement of each refreshed token. It identifies an agent whose ID isn't known yet. */
const successors = new Map<string, string>()

/** Whether both tokens belong to the same agent. No request may be sent in another agent's name. */
export function isSameAgent(before: AuthToken, now: AuthToken): boolean {
  for (let token: string | undefined = before.accessToken; token; token = successors.get(token)) {
    if (token === now.accessToken) return true
  }
  const agent = agentOf(before)
  return agent !== undefined && agent === agentOf(now)
}
