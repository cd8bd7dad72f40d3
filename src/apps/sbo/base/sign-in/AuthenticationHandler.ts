import { cookieHeaders } from '@platform/network/cookieHeaders'
import { records } from '../storage/records'
import type { TokenMap } from './Authenticator'
import { parseCookies } from './parseCookies'
import { readSignIn, refreshTokens, type SignIn } from './storedSignIn'

/** Formats cookies for a header. */
export const cookieText = (cookies: object): string =>
  Object.entries(cookies)
    .map(([name, value]) => `${name}=${value};`)
    .join('')

/** Reads and stores the cookies that authenticate the agent with Sembrio's services. */
export const AuthenticationHandler = {
  async getAuthCookie(): Promise<{ cookie: string } | null> {
    const signIn = await readSignIn().catch(() => undefined)
    return signIn ? { cookie: cookieText(signIn.cookies) } : null
  },

  async getIdTokenFromAuthCookie(): Promise<string | null> {
    const signIn = await readSignIn().catch(() => undefined)
    return signIn?.cookies.auth_idt ?? null
  },

  /**
   * Stores the access, ID and refresh tokens if the response contains all three. If `before` is given, doesn't
   * overwrite the tokens of a newer sign-in.
   */
  async storeAuthCookieFromHeaders(headers: Partial<Record<string, string>>, before?: SignIn): Promise<void> {
    const { auth_at, auth_idt, auth_rt } = parseCookies(headers[cookieHeaders.received] ?? '')
    if (!auth_at || !auth_idt || !auth_rt) return
    const tokens: TokenMap = { auth_at: auth_at.value, auth_idt: auth_idt.value, auth_rt: auth_rt.value }
    await refreshTokens(tokens, before)
  },

  async storeAuthCookieFromWebCookie(key: string, value: unknown): Promise<void> {
    if (key) await records.setItem(key, value)
  }
}
