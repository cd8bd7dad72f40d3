import { blockedByCloudflare, HTTPError } from '@core/network/errors'

/** Names the call that failed, for the agent who reports it. */
export class ApiFailureError extends Error {
  override name = 'ApiFailureError'

  constructor(
    readonly apiName: string,
    override readonly cause: unknown
  ) {
    super(`${apiName} failed`)
  }
}

/** Puts the name on a refusal by the service. A lost connection and a blocked request have texts of their own. */
export async function named<T>(apiName: string, request: Promise<T>): Promise<T> {
  try {
    return await request
  } catch (error) {
    if (error instanceof HTTPError && !blockedByCloudflare(error)) throw new ApiFailureError(apiName, error)
    throw error
  }
}
