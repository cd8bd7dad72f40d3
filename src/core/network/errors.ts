import type { HttpRequest } from './HttpClient'

/** What Kelvaro's requests fail with while the phone is offline; nobody logs it. */
export const NO_INTERNET_ERROR = 'No Internet Connection'

/** What came back of a request that has failed. */
export interface FailedAnswer {
  status: number
  headers: Headers
  data?: unknown
}

/** A failed request of any of the app's clients; without `answer`, it got no answer. */
export abstract class FailedRequest extends Error {
  abstract get answer(): FailedAnswer | undefined
}

/** Nothing was done: the app has sent nothing, or the service says no in an answer of success. */
export class NothingDone extends Error {
  override name = 'NothingDone'
}

/** The phone has no connection, or the internet could not be reached. */
export class ConnectionError extends Error {
  override name = 'ConnectionError'

  constructor(options?: ErrorOptions) {
    super('No internet connection', options)
  }
}

export class TimeoutError extends Error {
  override name = 'TimeoutError'

  constructor() {
    super('The service took too long to answer')
  }
}

/** An answer with a failing status; `data` is its parsed JSON body, if it had one. */
export class HTTPError extends FailedRequest {
  override name = 'HTTPError'
  // Consoles and crash reports print every plain field, and headers hold tokens.
  readonly #request: HttpRequest
  readonly #response: Response

  constructor(
    request: HttpRequest,
    response: Response,
    readonly data?: unknown
  ) {
    // Neither the query nor the headers: messages end up in logs.
    super(`${request.method} ${request.url.split('?')[0]} was answered with status ${response.status}`)
    this.#request = request
    this.#response = response
  }

  get answer(): FailedAnswer {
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

/** Tells the gateway's own block page from a refusal by the service behind it. */
export function isBlockPage({ status, headers }: Pick<Response, 'status' | 'headers'>): boolean {
  return status === 403 && headers.has('cf-ray') && (headers.get('content-type') ?? '').includes('text/html')
}

export const blockedByCloudflare = (error: HTTPError): boolean => isBlockPage(error.response)
