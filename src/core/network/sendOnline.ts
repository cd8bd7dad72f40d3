import { networkState } from '@platform/network/networkState'
import { ConnectionError } from './errors'
import { withTimeout } from './exchange'
import type { HttpRequest } from './HttpClient'

/** Sends a request. Throws a `ConnectionError` if the phone is offline or loses the connection. */
export async function sendOnline({
  method,
  url,
  headers,
  body,
  timeout,
  signal,
  credentials
}: HttpRequest): Promise<Response> {
  const { isConnected } = await networkState.fetch()
  if (isConnected !== true) throw new ConnectionError()
  return withTimeout(timeout, fetchOnline(url, { method, headers, body, signal, credentials }))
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
