import { clearMigratedData, migrateAuthToken } from '@core/host-bridge/hostBridge'
import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { openDefaultStore } from '@core/storage/keyValueStore'
import type { TokenMap } from '@platform/Authenticator'
import { prepareProtectedStores, syncProtectedStores } from '@platform/protectedStore'
import { KEY } from '../storage/KEY'
import { records } from '../storage/records'
import { inTurn } from './inTurn'

/** A sign-in as a request found it. */
export interface SignIn {
  cookies: Partial<TokenMap>
  /** Grows with every sign-in and sign-out in this run, and stays when tokens are renewed. */
  turn: number
  /** Once the agent has been accepted. */
  agentId?: string
}

let turn = 0

export const sharedSignIn = () => new AuthTokenRecord(openDefaultStore())

const isNone = (cookies: unknown) =>
  typeof cookies !== 'object' || cookies === null || Object.keys(cookies).length === 0

async function read(): Promise<SignIn | undefined> {
  const cookies = await records.getItem<Partial<TokenMap>>(KEY.authToken).catch(() => null)
  if (!cookies || isNone(cookies)) return undefined
  return { cookies, turn, agentId: sharedSignIn().get()?.agentId }
}

/** The shared features sign their requests with a record of their own. */
async function write(cookies: TokenMap, agentId?: string): Promise<void> {
  await prepareProtectedStores()
  migrateAuthToken(cookies.auth_idt, cookies.auth_rt, agentId)
  await records.setItem(KEY.authToken, cookies)
}

/** Whether the tokens are the very same. */
export const isSame = (one: SignIn, other: SignIn): boolean =>
  one.cookies.auth_at === other.cookies.auth_at && one.cookies.auth_rt === other.cookies.auth_rt

/** Whether it is the same agent's, who has new tokens at most. */
export const isSameAgent = (before: SignIn, now: SignIn): boolean =>
  before.turn === now.turn && (before.agentId === undefined || before.agentId === now.agentId)

export const readSignIn = (): Promise<SignIn | undefined> => inTurn(read)

/** The same with what other tabs of the browser have just written. */
export const readNewestSignIn = (): Promise<SignIn | undefined> =>
  inTurn(async () => {
    await syncProtectedStores()
    return read()
  })

/**
 * An agent has signed in. Nothing that was asked for in the name of another one counts any more. The new record takes
 * the place of the old one: other tabs would take a moment without any for a sign-out.
 */
export const beginSignIn = (tokens: TokenMap): Promise<void> =>
  inTurn(async () => {
    turn += 1
    await write(tokens)
    // They have read why the last one has ended.
    await records.removeItem(KEY.signInHasEnded).catch(() => undefined)
  })

/** Keeps renewed tokens, unless the sign-in that they follow on is not stored any more. */
export const renewTokens = (tokens: TokenMap, before?: SignIn): Promise<void> =>
  inTurn(async () => {
    if (!before) return write(tokens)
    await syncProtectedStores()
    const now = await read()
    if (now && isSame(before, now)) await write(tokens, now.agentId)
  })

/** Forgets who is signed in. */
export const endSignIn = (): Promise<void> =>
  inTurn(async () => {
    turn += 1
    await prepareProtectedStores()
    clearMigratedData()
    await records.multiRemove([KEY.authToken, KEY.notificationPermissionPrompted])
  })
