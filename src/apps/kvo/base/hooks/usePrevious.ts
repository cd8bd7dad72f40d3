import { useEffect, useRef } from 'react'

/** Returns the value of the previous render. */
export function usePrevious<T>(value: T, initial: T): T
export function usePrevious<T>(value: T, initial?: T): T | undefined
export function usePrevious<T>(value: T, initial?: T) {
  const previous = useRef(initial)
  useEffect(() => {
    previous.current = value
  })
  return previous.current
}
