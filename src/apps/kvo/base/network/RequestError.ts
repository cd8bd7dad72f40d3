import { FailedRequest } from '@core/network/errors'
import { mayHaveHappened } from '@core/network/mayHaveHappened'

export interface RequestConfig {
  method: string
  url: string
  headers: Headers
  body?: string | FormData
  /** In milliseconds. */
  timeout: number
  signal?: AbortSignal
  /** Statuses that count as a success beside the usual ones. */
  validateStatuses?: Iterable<number>
  /** Told how much of the body is sent, in per cent. */
  progressSubscription?: (state: { progress: number }) => void
  /** The agent's access token, if the request carries it. */
  agentToken?: string
  /** How often the request has been sent again. */
  errorCount: number
}

export interface Answer<T = unknown> {
  status: number
  data: T
  headers: Headers
}

/** An answer that is no success or, without `response`, a request that got none. */
export class RequestError extends FailedRequest {
  // Consoles and crash reports print every plain field, and headers hold tokens.
  readonly #config: RequestConfig
  readonly #response?: Answer

  constructor(config: RequestConfig, reason: string, response?: Answer) {
    super(`${config.method} ${withoutQuery(config.url)} ${reason}`)
    this.#config = config
    this.#response = response
  }

  get config(): RequestConfig {
    return this.#config
  }

  get answer(): Answer | undefined {
    return this.#response
  }

  get response(): Answer | undefined {
    return this.#response
  }

  /** Without its query, which may hold codes and tokens. */
  get address(): string {
    return withoutQuery(this.#config.url)
  }
}

const withoutQuery = (url: string) => url.split(/[?#]/)[0]!

/** Whether the service may have done what was asked for although the request failed. Not if nothing was sent. */
export const isOutcomeUnknown = (error: unknown): boolean => error instanceof RequestError && mayHaveHappened(error)
