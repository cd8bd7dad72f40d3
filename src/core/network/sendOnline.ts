import { networkState } from '@platform/networkState'
import { ConnectionError } from './errors'
import { type HttpRequest, within } from './HttpClient'

/** Sends nothing while the phone is offline, and tells a lost connection from other failures. */
export async function sendOnline(request: HttpRequest): Promise<Response> {
  const { isConnected } = await networkState.fetch()
  if (isConnected !== true) throw new ConnectionError()

  const { method, url, headers, body, timeout } = request
  const abort = new AbortController()
  return within(timeout, fetchOnline(url, { method, headers, body, signal: abort.signal }), () => abort.abort())
}

async function fetchOnline(url: string, options: RequestInit): Promise<Response> {
  try {
    return await fetch(url, options)
  } catch (error) {
    const { isInternetReachable } = await networkState.fetch()
    throw isInternetReachable === true ? error : new ConnectionError({ cause: error })
  }
}
