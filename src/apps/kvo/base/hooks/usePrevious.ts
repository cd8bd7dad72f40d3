import { useEffect, useRef } from 'react'

/** The value of the render before. */
export function usePrevious<T>(value: T, initial: T): T
export function usePrevious<T>(value: T, initial?: T): T | undefined
export function usePrevious<T>(value: T, initial?: T) {
  const previous = useRef(initial)
  useEffect(() => {
    previous.current = value
  })
  return previous.current
}
