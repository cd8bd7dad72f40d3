import { ConnectionError, NotDoneError, TimeoutError } from '@core/network/errors'
import { exchange, isPage } from '@core/network/exchange'
import { parseResponse } from '@core/network/parseResponse'
import { UserAgent } from '@platform/UserAgent'
import { NO_INTERNET_ERROR } from '../constants/network'
import { createAgentCheck } from './createAgentCheck'
import { encodeBody } from './encode'
import { isOwnHost } from './ownHosts'
import { type RequestConfig, RequestError, type ServiceResponse } from './RequestError'
import { stores } from './stores'
import { transport } from './transport'

export interface RestOptions extends Pick<RequestConfig, 'signal' | 'validateStatuses' | 'progressSubscription'> {
  /** Override the default headers of the same name. */
  headers?: Record<string, string | undefined>
  /** Sends the request without the agent's token. */
  ignoreAuth?: boolean
  timeout?: number
}

/** Sends requests with the agent's token, and resolves to responses with their status and headers. */
export class RestClient {
  /** Called for error responses. Can retry the request. */
  recover = (error: RequestError): Promise<ServiceResponse> => Promise.reject(error)

  constructor(private readonly usualTimeout = 30_000) {}

  get = <T>(url: string, options?: RestOptions) => this.request<T>('GET', url, undefined, options)
  post = <T>(url: string, data?: unknown, options?: RestOptions) => this.request<T>('POST', url, data, options)

  async request<T>(method: string, url: string, data: unknown, options: RestOptions = {}): Promise<ServiceResponse<T>> {
    const { headers: own = {}, ignoreAuth, timeout = this.usualTimeout, ...rest } = options
    const { auth, appState } = stores()
    const isSigned = !ignoreAuth && isOwnHost(url, appState.locale)
    const renewal = isSigned && auth.refreshExpiredToken()
    if (renewal) {
      const isSameAgent = createAgentCheck()
      await renewal
      if (!isSameAgent()) throw new NotDoneError('The agent has signed out')
    }
    const signature = `Bearer ${auth.accessToken}`

    const headers = new Headers({ Accept: 'application/json', 'User-Agent': UserAgent })
    if (auth.accessToken && isSigned) headers.set('Authorization', signature)
    for (const [name, value] of Object.entries(own)) if (value !== undefined) headers.set(name, value)

    const agentToken = headers.get('Authorization') === signature ? auth.accessToken : undefined
    const body = await encodeBody(data, headers)
    const answer = await this.send({ ...rest, method, url, headers, body, timeout, agentToken, errorCount: 0 })
    return answer as ServiceResponse<T>
  }

  async send(config: RequestConfig): Promise<ServiceResponse> {
    const answer = await this.exchange(config)
    const { status } = answer
    const isSuccess = (status >= 200 && status < 300) || status === 304 || new Set(config.validateStatuses).has(status)
    if (!isSuccess) return this.recover(new RequestError(config, `was answered with status ${status}`, answer))
    if (isPage(answer.data)) throw new RequestError(config, 'was answered with a web page')
    return answer
  }

  private async exchange(config: RequestConfig): Promise<ServiceResponse> {
    try {
      const { response, text } = await exchange(transport, config)
      if (config.signal?.aborted) throw config.signal.reason
      return { status: response.status, headers: response.headers, data: parse(text) }
    } catch (error) {
      // Without a cause, the phone was already offline.
      if (error instanceof ConnectionError && !error.cause) throw NO_INTERNET_ERROR
      throw new RequestError(config, reasonOf(error, config))
    }
  }
}

function reasonOf(error: unknown, { signal }: RequestConfig): string {
  // Use the signal's reason, because phones leave it out of the error.
  if (signal?.aborted) return signal.reason ? `was cancelled: ${signal.reason}` : 'was cancelled'
  return error instanceof TimeoutError ? 'took too long' : 'lost its connection'
}

/** Returns an empty text for an empty response, so that callers can read properties of it. */
function parse(text: string): unknown {
  try {
    return parseResponse(text) ?? ''
  } catch {
    return text
  }
}
