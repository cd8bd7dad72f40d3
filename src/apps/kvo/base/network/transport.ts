import { ConnectionError, TimeoutError } from '@core/network/errors'
import { sendOnline } from '@core/network/sendOnline'
import { networkState } from '@platform/network/networkState'
import type { RequestConfig } from './RequestError'

export const transport = (config: RequestConfig): Promise<Response> =>
  config.progressSubscription ? sendWithProgress(config) : sendOnline(config)

/** Uses `XMLHttpRequest`, because `fetch` doesn't report upload progress. */
async function sendWithProgress(config: RequestConfig): Promise<Response> {
  const { isConnected } = await networkState.fetch()
  if (isConnected !== true) throw new ConnectionError()

  const { method, url, headers, body, timeout, signal, progressSubscription } = config
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest()
    const cancel = () => request.abort()
    request.open(method, url)
    request.timeout = timeout
    headers.forEach((value, name) => {
      // Browsers set the user agent themselves, and log an error if we try.
      if (name !== 'user-agent') request.setRequestHeader(name, value)
    })
    request.upload.onprogress = ({ loaded, total }) =>
      progressSubscription?.({ progress: total ? Math.round((100 * loaded) / total) : 0 })
    request.onload = () => resolve(toResponse(request))
    request.ontimeout = () => reject(new TimeoutError())
    request.onerror = request.onabort = () => reject(new Error('The upload ended early'))
    request.onloadend = () => signal?.removeEventListener('abort', cancel)
    signal?.addEventListener('abort', cancel)
    request.send(body)
    if (signal?.aborted) cancel()
  })
}

function toResponse(request: XMLHttpRequest): Response {
  const headers = new Headers()
  for (const line of request
    .getAllResponseHeaders()
    .trim()
    .split(/[\r\n]+/)) {
    const [name = '', ...value] = line.split(':')
    if (name) headers.append(name, value.join(':').trim())
  }
  return new Response(request.responseText || null, { status: request.status, headers })
}
