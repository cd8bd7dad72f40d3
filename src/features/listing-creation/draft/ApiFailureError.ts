import { blockedByCloudflare, HTTPError } from '@core/network/errors'

/** Error response that names the failed request, so that the agent can report it. */
export class ApiFailureError extends Error {
  override name = 'ApiFailureError'

  constructor(
    readonly apiName: string,
    override readonly cause: unknown
  ) {
    super(`${apiName} failed`)
  }
}

/** Adds the request's name to an error response. Lost connections and blocked requests keep their own errors. */
export async function withApiName<T>(apiName: string, request: Promise<T>): Promise<T> {
  try {
    return await request
  } catch (error) {
    if (error instanceof HTTPError && !blockedByCloudflare(error)) throw new ApiFailureError(apiName, error)
    throw error
  }
}
