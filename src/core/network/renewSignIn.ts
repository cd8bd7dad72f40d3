import { flushProtectedStores, syncProtectedStores, withoutOtherTabs } from '@platform/protectedStore'
import { untilPageStays } from '@platform/untilPageStays'
import type { AuthToken, AuthTokenRecord } from './AuthTokenRecord'
import { agentOf } from './agentOf'

/** What is known of a renewed sign-in; of one that another tab has renewed, only the tokens. */
export interface Renewal extends AuthToken {
  accessTokenExpiresAt?: string
  refreshTokenExpiresAt?: string
  user?: object
}

/** What the service answers; it may leave out what has not changed. */
export type RenewalAnswer = Partial<Renewal>

/** The service itself has ended the sign-in: not a lost connection, nor the gateway in front of it. */
export class SignInEnded extends Error {
  override name = 'SignInEnded'
}

let running: Promise<Renewal | undefined> | undefined

/**
 * Renews the sign-in once for all that wait: both sides of the app, and every tab of a browser. Gives nothing
 * when the agent has signed out or another one has signed in; a renewal never takes their place.
 */
export function renewSignIn(
  record: AuthTokenRecord,
  expired: AuthToken,
  send: (refreshToken: string) => Promise<RenewalAnswer>
): Promise<Renewal | undefined> {
  running ??= withoutOtherTabs('renew-sign-in', () => renew(record, expired, send)).finally(() => {
    running = undefined
  })
  return running.then(renewal => (renewal && isSameAgent(expired, renewal) ? renewal : undefined))
}

async function renew(
  record: AuthTokenRecord,
  expired: AuthToken,
  send: (refreshToken: string) => Promise<RenewalAnswer>
): Promise<Renewal | undefined> {
  await syncProtectedStores()
  const current = record.get()
  if (!current || current.accessToken !== expired.accessToken) return current

  const isStillSignedIn = async () => {
    await syncProtectedStores()
    return record.get()?.refreshToken === current.refreshToken
  }
  // A service may accept a refresh token only once, so that a lost answer ends the sign-in.
  await untilPageStays()
  let answer: RenewalAnswer
  try {
    answer = await send(current.refreshToken)
  } catch (error) {
    if (!(error instanceof SignInEnded)) throw error
    // The refusal of an old token says nothing of the sign-in that has taken its place.
    if (!(await isStillSignedIn())) return record.get()
    record.delete()
    await flushProtectedStores()
    throw error
  }
  const { accessToken } = answer
  if (typeof accessToken !== 'string' || accessToken === '') throw new Error('The new sign-in holds no token')
  if (!(await isStillSignedIn())) return record.get()

  const refreshToken = answer.refreshToken || current.refreshToken
  // Services may answer with the same token as long as it is good.
  if (accessToken !== current.accessToken) successors.set(current.accessToken, accessToken)
  const { agentId } = record.get() ?? current
  record.set({ accessToken, refreshToken, agentId })
  await flushProtectedStores()
  return { ...answer, accessToken, refreshToken }
}

/** The token that took the place of each renewed one: nobody may have said yet whose they are. */
const successors = new Map<string, string>()

/** Nothing that one agent has asked for may be done in the name of another. */
export function isSameAgent(before: AuthToken, now: AuthToken): boolean {
  for (let token: string | undefined = before.accessToken; token; token = successors.get(token)) {
    if (token === now.accessToken) return true
  }
  const agent = agentOf(before)
  return agent !== undefined && agent === agentOf(now)
}
