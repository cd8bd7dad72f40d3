import { networkState } from '@platform/networkState'
import { ConnectionError } from './errors'
import { type HttpRequest, within } from './HttpClient'

/** Sends nothing while the phone is offline, and tells a lost connection from other failures. */
export async function sendOnline(request: HttpRequest): Promise<Response> {
  const { isConnected } = await networkState.fetch()
  if (isConnected !== true) throw new ConnectionError()

  const { method, url, headers, body, timeout, signal } = request
  const abort = new AbortController()
  const cancel = () => abort.abort(signal?.reason)
  if (signal?.aborted) cancel()
  signal?.addEventListener('abort', cancel)
  try {
    return await within(timeout, fetchOnline(url, { method, headers, body, signal: abort.signal }), () => abort.abort())
  } finally {
    signal?.removeEventListener('abort', cancel)
  }
}

async function fetchOnline(url: string, options: RequestInit): Promise<Response> {
  try {
    return await fetch(url, options)
  } catch (error) {
    if (options.signal?.aborted) throw error
    const { isInternetReachable } = await networkState.fetch()
    throw isInternetReachable === true ? error : new ConnectionError({ cause: error })
  }
}
