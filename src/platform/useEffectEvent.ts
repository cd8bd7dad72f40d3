import { useInsertionEffect, useRef, useState } from 'react'

/**
 * Returns a stable function for effects that always sees the newest values. Inside `memo` and `observer`, React's own
 * hook keeps the values of the first render.
 */
// biome-ignore lint/suspicious/noExplicitAny: any function will do
export function useEffectEvent<T extends (...args: any[]) => unknown>(callback: T): T {
  const newest = useRef(callback)
  useInsertionEffect(() => {
    newest.current = callback
  })
  const [stable] = useState(() => ((...args) => newest.current(...args)) as T)
  return stable
}
