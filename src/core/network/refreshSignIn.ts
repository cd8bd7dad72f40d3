import { waitForPageUnload } from '@platform/navigation/waitForPageUnload'
import { flushProtectedStores, syncProtectedStores, withTabLock } from '@platform/storage/protectedStore'
import type { AuthToken, AuthTokenRecord } from './AuthTokenRecord'
import { agentOf } from './agentOf'

/** The result of a token refresh. Contains only the tokens if another browser tab has refreshed them. */
export interface RefreshedSignIn extends AuthToken {
  accessTokenExpiresAt?: string
  refreshTokenExpiresAt?: string
  user?: object
}

/** The service's response, which may omit unchanged fields. */
export type RefreshResponse = Partial<RefreshedSignIn>

/** Thrown when the agent has to sign in again, but not for a lost connection or a gateway error. */
export class SignInEndedError extends Error {
  override name = 'SignInEnded'
}

let pendingRefresh: Promise<RefreshedSignIn | undefined> | undefined

/**
 * Refreshes the tokens once for all clients and browser tabs that need new ones. Resolves to undefined if the agent has
 * signed out, or if another agent has signed in. The other agent's tokens stay unchanged.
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
  // Don't refresh while the browser leaves the page: the response would be lost, and a service may accept a refresh
  // token only once, so the agent would be signed out.
  await waitForPageUnload()
  let response: RefreshResponse
  try {
    response = await send(current.refreshToken)
  } catch (error) {
    if (!(error instanceof SignInEndedError)) throw error
    // If the stored tokens have changed in the meantime, only the old ones were rejected, so use the new ones.
    if (!(await isStillSignedIn())) return record.get()
    record.delete()
    await flushProtectedStores()
    throw error
  }
  const { accessToken } = response
  if (typeof accessToken !== 'string' || accessToken === '') throw new Error('The response contains no access token')
  if (!(await isStillSignedIn())) return record.get()

  const refreshToken = response.refreshToken || current.refreshToken
  // Services may return the same token while it is still valid. Don't map a token to itself: `isSameAgent` would loop
  // forever.
  if (accessToken !== current.accessToken) successors.set(current.accessToken, accessToken)
  const { agentId } = record.get() ?? current
  record.set({ accessToken, refreshToken, agentId })
  await flushProtectedStores()
  return { ...response, accessToken, refreshToken }
}

/** Maps each replaced access token to the new one, to recognize the same agent even without a known agent ID. */
const successors = new Map<string, string>()

/** Whether both tokens belong to the same agent. No request may be sent in another agent's name. */
export function isSameAgent(before: AuthToken, now: AuthToken): boolean {
  for (let token: string | undefined = before.accessToken; token; token = successors.get(token)) {
    if (token === now.accessToken) return true
  }
  const agent = agentOf(before)
  return agent !== undefined && agent === agentOf(now)
}
