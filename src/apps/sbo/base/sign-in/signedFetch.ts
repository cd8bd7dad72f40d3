import { exchange } from '@core/network/exchange'
import { waitForTokenRefresh } from '@core/network/refreshToken'
import { sendOnline } from '@core/network/sendOnline'
import { cookieHeaders } from '@platform/network/cookieHeaders'
import { CrashReporter } from '../services/CrashReporter'
import { AuthenticationHandler, cookieText } from './AuthenticationHandler'
import { signOutAfterExpiry } from './signOutAndRestart'
import { hasSameTokens, isSameAgent, readNewestSignIn, readSignIn, type SignIn } from './storedSignIn'

const defaultTimeout = 30_000

/** Pending requests, whose responses may contain new tokens, and the sign-in that each request was sent with. */
const pendingRequests = new Map<Promise<unknown>, SignIn | undefined>()

/**
 * Waits for pending requests with the same tokens, because their responses may contain new tokens. Resolves early once
 * the tokens have been refreshed. Doesn't wait for long uploads, because their tokens are refreshed before they start.
 */
export async function waitForPendingRequests(signIn: SignIn): Promise<void> {
  const end = Date.now() + defaultTimeout
  while (Date.now() < end) {
    const now = await readNewestSignIn()
    const others = [...pendingRequests].flatMap(([pending, sentWith]) =>
      sentWith && hasSameTokens(sentWith, signIn) ? pending : []
    )
    if (!now || !hasSameTokens(signIn, now) || others.length === 0) return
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

async function sendSigned(url: string, request: SignedRequest, signIn: SignIn | undefined): Promise<Response> {
  const headers = new Headers(request.headers)
  if (signIn) headers.set(cookieHeaders.sent, cookieText(signIn.cookies))
  const { method = 'GET', body, timeout = defaultTimeout } = request
  const { response, text } = await exchange(sendOnline, {
    method,
    url,
    headers,
    body,
    timeout,
    // Don't let the platform add its own cookies, because the header already contains them.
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

function send(...request: Parameters<typeof sendSigned>): Promise<Response> {
  const pending = sendSigned(...request).finally(() => pendingRequests.delete(pending))
  pendingRequests.set(pending, request[2])
  return pending
}

/**
 * Sends a request with the agent's cookies, and stores the cookies of the response. Requests can't be cancelled,
 * because the response may contain the only valid tokens.
 *
 * The features shared with Kelvaro refresh the same tokens through another service. If both refresh them at once, one
 * of them gets a 401, and this function sends the request again with the new tokens. Any other 401 signs the agent out.
 */
export async function signedFetch(url: string, request: SignedRequest = {}): Promise<Response> {
  const signIn = await readSignIn()
  const response = await send(url, request, signIn)
  if (response.status !== 401 || !signIn) return response

  await Promise.all([waitForPendingRequests(signIn), waitForTokenRefresh()])
  const now = await readNewestSignIn()
  if (!now || !isSameAgent(signIn, now)) return response
  if (!hasSameTokens(signIn, now)) return send(url, request, now)
  void signOutAfterExpiry()
  return response
}
