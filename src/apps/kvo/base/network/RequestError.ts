import { FailedRequest } from '@core/network/errors'
import { mayHaveSucceeded } from '@core/network/mayHaveSucceeded'

export interface RequestConfig {
  method: string
  url: string
  headers: Headers
  body?: string | FormData
  /** Timeout of the request, in ms. */
  timeout: number
  signal?: AbortSignal
  /** Additional statuses that count as a success. */
  validateStatuses?: Iterable<number>
  /** Called with the upload progress, in percent. */
  progressSubscription?: (state: { progress: number }) => void
  /** The agent's access token, if the request carries it. */
  agentToken?: string
  /** How often the request has been retried. */
  errorCount: number
}

export interface ServiceResponse<T = unknown> {
  status: number
  data: T
  headers: Headers
}

/** Thrown when a request fails. `response` is missing if there was no valid response. */
export class RequestError extends FailedRequest {
  // Private, because consoles and crash reports print public fields, and headers contain tokens.
  readonly #config: RequestConfig
  readonly #response?: ServiceResponse

  constructor(config: RequestConfig, reason: string, response?: ServiceResponse) {
    super(`${config.method} ${withoutQuery(config.url)} ${reason}`)
    this.#config = config
    this.#response = response
  }

  get config(): RequestConfig {
    return this.#config
  }

  /** Same as `response`, under the name that `FailedRequest` requires. */
  get failedResponse(): ServiceResponse | undefined {
    return this.#response
  }

  get response(): ServiceResponse | undefined {
    return this.#response
  }

  /** URL of the request without its query, which may contain codes and tokens. */
  get address(): string {
    return withoutQuery(this.#config.url)
  }
}

const withoutQuery = (url: string) => url.split(/[?#]/)[0]!

/** Returns whether the service may have carried out the request despite the error. False if nothing was sent. */
export const isOutcomeUnknown = (error: unknown): boolean => error instanceof RequestError && mayHaveSucceeded(error)
