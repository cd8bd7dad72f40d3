import { ConnectionError, NotDoneError, TimeoutError } from '@core/network/errors'
import { exchange, isHtmlPage } from '@core/network/exchange'
import { parseResponse } from '@core/network/parseResponse'
import { UserAgent } from '@platform/build/UserAgent'
import { NO_INTERNET_ERROR } from '../constants/network'
import { createAgentCheck } from './createAgentCheck'
import { encodeBody } from './encode'
import { isOwnHost } from './ownHosts'
import { type RequestConfig, RequestError, type ServiceResponse } from './RequestError'
import { stores } from './stores'
import { transport } from './transport'

export interface RestOptions extends Pick<RequestConfig, 'signal' | 'validateStatuses' | 'progressSubscription'> {
  /** Additional headers. They override default headers of the same name. */
  headers?: Record<string, string | undefined>
  /** Sends the request without the agent's token. */
  ignoreAuth?: boolean
  timeout?: number
}

/** HTTP client that sends the agent's token. Its responses include the status and the headers. */
export class RestClient {
  /** Called for error responses. Can retry the request. */
  recover = (error: RequestError): Promise<ServiceResponse> => Promise.reject(error)

  constructor(private readonly defaultTimeout = 30_000) {}

  get = <T>(url: string, options?: RestOptions) => this.request<T>('GET', url, undefined, options)
  post = <T>(url: string, data?: unknown, options?: RestOptions) => this.request<T>('POST', url, data, options)

  async request<T>(method: string, url: string, data: unknown, options: RestOptions = {}): Promise<ServiceResponse<T>> {
    const { headers: ownHeaders = {}, ignoreAuth, timeout = this.defaultTimeout, ...rest } = options
    const { auth, appState } = stores()
    const isAuthenticated = !ignoreAuth && isOwnHost(url, appState.locale)
    const renewal = isAuthenticated && auth.refreshExpiredToken()
    if (renewal) {
      const isSameAgent = createAgentCheck()
      await renewal
      if (!isSameAgent()) throw new NotDoneError('The agent has signed out')
    }
    const authorization = `Bearer ${auth.accessToken}`

    const headers = new Headers({ Accept: 'application/json', 'User-Agent': UserAgent })
    if (auth.accessToken && isAuthenticated) headers.set('Authorization', authorization)
    for (const [name, value] of Object.entries(ownHeaders)) if (value !== undefined) headers.set(name, value)

    const agentToken = headers.get('Authorization') === authorization ? auth.accessToken : undefined
    const body = await encodeBody(data, headers)
    const response = await this.send({ ...rest, method, url, headers, body, timeout, agentToken, errorCount: 0 })
    return response as ServiceResponse<T>
  }

  async send(config: RequestConfig): Promise<ServiceResponse> {
    const response = await this.exchange(config)
    const { status } = response
    const isSuccess = (status >= 200 && status < 300) || status === 304 || new Set(config.validateStatuses).has(status)
    if (!isSuccess) return this.recover(new RequestError(config, `was answered with status ${status}`, response))
    if (isHtmlPage(response.data)) throw new RequestError(config, 'was answered with a web page')
    return response
  }

  private async exchange(config: RequestConfig): Promise<ServiceResponse> {
    try {
      const { response, text } = await exchange(transport, config)
      if (config.signal?.aborted) throw config.signal.reason
      return { status: response.status, headers: response.headers, data: parse(text) }
    } catch (error) {
      // A connection error without a cause means that the phone was already offline.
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

/** Parses a response. Returns an empty string instead of null or undefined, so that `response.name` never throws. */
function parse(text: string): unknown {
  try {
    return parseResponse(text) ?? ''
  } catch {
    return text
  }
}
