import { clearMigratedData, migrateAuthToken } from '@core/host-bridge/hostBridge'
import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { openDefaultStore } from '@core/storage/keyValueStore'
import { prepareProtectedStores, syncProtectedStores } from '@platform/storage/protectedStore'
import { KEY } from '../storage/KEY'
import { records } from '../storage/records'
import type { TokenMap } from './Authenticator'
import { enqueue } from './enqueue'

/** Snapshot of the stored sign-in, taken when a request is sent. */
export interface SignIn {
  cookies: Partial<TokenMap>
  /** Increases with every sign-in and sign-out since the app was started, but not when tokens are refreshed. */
  signInCount: number
  /** Undefined until the app has checked that the agent has access. */
  agentId?: string
}

let signInCount = 0

export const sharedSignIn = () => new AuthTokenRecord(openDefaultStore())

const isEmpty = (cookies: unknown) =>
  typeof cookies !== 'object' || cookies === null || Object.keys(cookies).length === 0

async function read(): Promise<SignIn | undefined> {
  const cookies = await records.getItem<Partial<TokenMap>>(KEY.authToken).catch(() => null)
  if (!cookies || isEmpty(cookies)) return undefined
  return { cookies, signInCount, agentId: sharedSignIn().get()?.agentId }
}

/** Stores the tokens twice, because the features shared with Kelvaro read them from a separate store. */
async function write(cookies: TokenMap, agentId?: string): Promise<void> {
  await prepareProtectedStores()
  migrateAuthToken(cookies.auth_idt, cookies.auth_rt, agentId)
  await records.setItem(KEY.authToken, cookies)
}

export const hasSameTokens = (one: SignIn, other: SignIn): boolean =>
  one.cookies.auth_at === other.cookies.auth_at && one.cookies.auth_rt === other.cookies.auth_rt

/** Returns whether two sign-ins belong to the same agent, even if the tokens were refreshed. */
export const isSameAgent = (before: SignIn, now: SignIn): boolean =>
  before.signInCount === now.signInCount && (before.agentId === undefined || before.agentId === now.agentId)

export const readSignIn = (): Promise<SignIn | undefined> => enqueue(read)

/** Like `readSignIn`, but includes what other browser tabs have just written. */
export const readNewestSignIn = (): Promise<SignIn | undefined> =>
  enqueue(async () => {
    await syncProtectedStores()
    return read()
  })

/**
 * Stores a new agent's tokens. From then on, responses to earlier agents' requests are ignored. Overwrites the old
 * tokens instead of deleting them first, because other browser tabs would treat the deletion as a sign-out.
 */
export const storeSignIn = (tokens: TokenMap): Promise<void> =>
  enqueue(async () => {
    signInCount += 1
    await write(tokens)
    // Clear the flag for an expired sign-in, because the sign-in screen has already shown its message.
    await records.removeItem(KEY.signInHasEnded).catch(() => undefined)
  })

/** Stores refreshed tokens, unless the old tokens (`before`) have been replaced or deleted meanwhile. */
export const refreshTokens = (tokens: TokenMap, before?: SignIn): Promise<void> =>
  enqueue(async () => {
    if (!before) return write(tokens)
    await syncProtectedStores()
    const now = await read()
    if (now && hasSameTokens(before, now)) await write(tokens, now.agentId)
  })

export const deleteSignIn = (): Promise<void> =>
  enqueue(async () => {
    signInCount += 1
    await prepareProtectedStores()
    clearMigratedData()
    await records.multiRemove([KEY.authToken, KEY.notificationPermissionPrompted])
  })
