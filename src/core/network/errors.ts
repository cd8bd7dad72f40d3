import type { HttpRequest } from './HttpClient'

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
export class HTTPError extends Error {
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
