import { useEffect, useState } from 'react'

export type LatestRequest = ReturnType<typeof createLatestRequest>

/**
 * Ignores the response to a request if a newer one was sent meanwhile: nothing after its `await` runs, not even `catch`
 * or `finally`. So only the latest request cleans up.
 *
 *     const ifLatest = useLatestRequest()
 *     ...
 *     const { data } = await ifLatest(client.query({ query, variables }))
 */
export function createLatestRequest() {
  let count = 0
  const ifLatest = <T>(request: Promise<T>): Promise<T> => {
    const own = ++count
    return new Promise((resolve, reject) => {
      request.then(
        response => own === count && resolve(response),
        error => own === count && reject(error)
      )
    })
  }
  /** Ignores the responses to all pending requests. */
  const discard = () => void ++count
  return Object.assign(ifLatest, { discard })
}

/** Like `createLatestRequest`, for a component. Ignores pending responses once it has unmounted. */
export function useLatestRequest(): LatestRequest {
  const [ifLatest] = useState(createLatestRequest)
  useEffect(() => ifLatest.discard, [ifLatest])
  return ifLatest
}
