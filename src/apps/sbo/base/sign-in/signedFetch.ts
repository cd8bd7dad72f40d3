import { exchange } from '@core/network/exchange'
import { untilRenewed } from '@core/network/refreshToken'
import { sendOnline } from '@core/network/sendOnline'
import { cookieHeaders } from '@platform/cookieHeaders'
import { CrashReporter } from '../services/CrashReporter'
import { AuthenticationHandler, cookieText } from './AuthenticationHandler'
import { leaveEnded } from './leave'
import { isSame, isSameAgent, readNewestSignIn, readSignIn, type SignIn } from './storedSignIn'

const usualTimeout = 30_000

/** Requests whose answers, with the cookies that they may bring, are not there yet, and how each was signed. */
const underWay = new Map<Promise<unknown>, SignIn | undefined>()

/**
 * Completes as soon as this sign-in has new tokens, wherever they come from, or nothing is under way that could still
 * bring them. An upload that takes longer holds up nobody: it has had them renewed before.
 */
export async function untilAnswered(signIn: SignIn): Promise<void> {
  const end = Date.now() + usualTimeout
  while (Date.now() < end) {
    const now = await readNewestSignIn()
    const others = [...underWay].flatMap(([answer, sent]) => (sent && isSame(sent, signIn) ? answer : []))
    if (!now || !isSame(signIn, now) || others.length === 0) return
    const pause = new Promise(resolve => setTimeout(resolve, 500))
    await Promise.race([pause, ...others]).catch(() => undefined)
  }
}

interface SignedRequest {
  method?: string
  headers?: HeadersInit
  body?: string | FormData | Blob
  /** In milliseconds. */
  timeout?: number
}

async function exchangeSigned(url: string, request: SignedRequest, signIn: SignIn | undefined): Promise<Response> {
  const headers = new Headers(request.headers)
  if (signIn) headers.set(cookieHeaders.sent, cookieText(signIn.cookies))
  const { method = 'GET', body, timeout = usualTimeout } = request
  const { response, text } = await exchange(sendOnline, {
    method,
    url,
    headers,
    body,
    timeout,
    // Cookies travel in the header alone.
    credentials: 'omit'
  })
  if (response.ok && signIn) {
    const received = { [cookieHeaders.received]: response.headers.get(cookieHeaders.received) ?? '' }
    await AuthenticationHandler.storeAuthCookieFromHeaders(received, signIn).catch(error =>
      CrashReporter.reportHandledException(error)
    )
  }
  const { status, statusText } = response
  return new Response(text || null, { status, statusText, headers: response.headers })
}

function send(...request: Parameters<typeof exchangeSigned>): Promise<Response> {
  const answer = exchangeSigned(...request).finally(() => underWay.delete(answer))
  underWay.set(answer, request[2])
  return answer
}

/**
 * Sends a request in the name of the signed-in agent, and keeps the cookies of the answer. It cannot be cancelled: the
 * answer may hold the only tokens that are still good.
 *
 * The shared features renew the same sign-in by a service of their own. When both do at the same moment, one is
 * refused; then the request goes out once more with the new tokens. Any other 401 ends the sign-in.
 */
export async function signedFetch(url: string, request: SignedRequest = {}): Promise<Response> {
  const signIn = await readSignIn()
  const response = await send(url, request, signIn)
  if (response.status !== 401 || !signIn) return response

  await Promise.all([untilAnswered(signIn), untilRenewed()])
  const now = await readNewestSignIn()
  if (!now || !isSameAgent(signIn, now)) return response
  if (!isSame(signIn, now)) return send(url, request, now)
  void leaveEnded()
  return response
}
