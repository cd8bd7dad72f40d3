import { useEffect } from 'react'
import { useEffectEvent } from './useEffectEvent'

/** In milliseconds. */
const patience = 10_000

/**
 * A web page may be finished while one of its pictures hangs, and nobody tells that a download has come in its place:
 * after a while, nothing covers it any longer.
 */
export function useLoadingCover(isCovered: boolean, uncover: () => void): void {
  const giveUp = useEffectEvent(uncover)
  useEffect(() => {
    if (!isCovered) return
    const timer = setTimeout(giveUp, patience)
    return () => clearTimeout(timer)
  }, [isCovered])
}
