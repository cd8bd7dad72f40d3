import type { HttpRequest } from './HttpClient'

/** Kelvaro's own client rejects requests with this value while the phone is offline. Not logged by default. */
export const NO_INTERNET_ERROR = 'No Internet Connection'

export interface FailedResponse {
  status: number
  headers: Headers
  data?: unknown
}

/** A failed request of any of the app's HTTP clients. `failedResponse` is undefined if there was no response. */
export abstract class FailedRequest extends Error {
  abstract get failedResponse(): FailedResponse | undefined
}

/**
 * Thrown if nothing was changed: the app didn't send the request, or the service returned a refusal with status 200.
 */
export class NotDoneError extends Error {
  override name = 'NotDoneError'
}

/** Thrown if the phone has no connection, or can't reach the internet. */
export class ConnectionError extends Error {
  override name = 'ConnectionError'

  constructor(options?: ErrorOptions) {
    super('No internet connection', options)
  }
}

export class TimeoutError extends Error {
  override name = 'TimeoutError'

  constructor() {
    super('The service took too long to respond')
  }
}

/** Thrown for a response with an error status. `data` is the response's parsed JSON body, if any. */
export class HTTPError extends FailedRequest {
  override name = 'HTTPError'
  // Private, since consoles and crash reports print all other fields, and headers contain tokens.
  readonly #request: HttpRequest
  readonly #response: Response

  constructor(
    request: HttpRequest,
    response: Response,
    readonly data?: unknown
  ) {
    // Leave out the query and the headers, since error messages end up in logs.
    super(`${request.method} ${request.url.split('?')[0]} was answered with status ${response.status}`)
    this.#request = request
    this.#response = response
  }

  get failedResponse(): FailedResponse {
    const { status, headers } = this.#response
    return { status, headers, data: this.data }
  }

  get request(): HttpRequest {
    return this.#request
  }

  get response(): Response {
    return this.#response
  }
}

/** Whether a response is the gateway's block page, not a refusal by the service behind it. */
export function isBlockPage({ status, headers }: Pick<Response, 'status' | 'headers'>): boolean {
  return status === 403 && headers.has('cf-ray') && (headers.get('content-type') ?? '').includes('text/html')
}

export const blockedByCloudflare = (error: HTTPError): boolean => isBlockPage(error.response)
