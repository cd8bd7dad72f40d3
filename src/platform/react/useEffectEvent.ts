import { useInsertionEffect, useRef, useState } from 'react'

/**
 * Returns a stable function for effects that always sees the newest values. Inside `memo` and `observer`, React's own
 * hook keeps the values of the first render.
 */
// biome-ignore lint/suspicious/noExplicitAny: any function will do
export function useEffectEvent<T extends (...args: any[]) => unknown>(callback: T): T {
  const latest = useRef(callback)
  useInsertionEffect(() => {
    latest.current = callback
  })
  const [stable] = useState(() => ((...args) => latest.current(...args)) as T)
  return stable
}
