import { useInsertionEffect, useRef, useState } from 'react'

/**
 * Gives a function for effects that always sees the newest values. React's own hook of this name keeps those of the
 * first drawing inside `memo` and `observer`.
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
