import { useEffect, useState } from 'react'

export type Newest = ReturnType<typeof createNewest>

/**
 * Drops answers that something newer has overtaken: what stands after the `await` never runs for them, nor does a
 * `catch` or `finally`. The newest request clears up for those before it.
 *
 *   const newest = useNewest()
 *   ...
 *   const { data } = await newest(client.query({ query, variables }))
 */
export function createNewest() {
  let count = 0
  const newest = <T>(request: Promise<T>): Promise<T> => {
    const own = ++count
    return new Promise((resolve, reject) => {
      request.then(
        answer => own === count && resolve(answer),
        error => own === count && reject(error)
      )
    })
  }
  /** Nothing that is under way counts any more. */
  const forget = () => void ++count
  return Object.assign(newest, { forget })
}

/** The same for a screen, which hears of nothing once it has gone. */
export function useNewest(): Newest {
  const [newest] = useState(createNewest)
  useEffect(() => newest.forget, [newest])
  return newest
}
