import { keepAwake } from '@platform/device/keepAwake'
import { readText } from '@platform/network/readBody'
import { ConnectionError, TimeoutError } from './errors'
import { uploadTimeout } from './multipart'

interface Exchange {
  /** In ms. Limits the wait for the response, and then again the time to read its body. */
  timeout: number | false
  signal?: AbortSignal
}

/**
 * Sends a request and reads the whole response. Aborts failed requests: phones limit the number of connections to a
 * service, and a stalled response would block one of them.
 */
export async function exchange<R extends Exchange>(send: (request: R) => Promise<Response>, request: R) {
  const { timeout, signal } = request
  const abort = new AbortController()
  const cancel = () => abort.abort(signal?.reason)
  if (signal?.aborted) cancel()
  signal?.addEventListener('abort', cancel)
  const allowSleep = timeout === uploadTimeout ? keepAwake() : undefined
  try {
    const response = await send({ ...request, signal: abort.signal })
    return { response, text: await withTimeout(timeout, readBody(response)) }
  } catch (error) {
    abort.abort()
    throw error
  } finally {
    signal?.removeEventListener('abort', cancel)
    allowSleep?.()
  }
}

async function readBody(response: Response): Promise<string> {
  try {
    return await readText(response)
  } catch (cause) {
    throw new ConnectionError({ cause })
  }
}

/** Whether a response is an HTML page. Captive portals return one for every request. */
export const isHtmlPage = (body: unknown) => typeof body === 'string' && /^\s*<(!doctype )?html/i.test(body)

/** Settles like the promise, or rejects with a `TimeoutError` if that takes too long. */
export function withTimeout<T>(milliseconds: number | false, promise: Promise<T>): Promise<T> {
  if (milliseconds === false) return promise
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new TimeoutError()), milliseconds)
    promise.then(resolve, reject).finally(() => clearTimeout(timer))
  })
}
