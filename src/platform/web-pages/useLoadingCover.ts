import { useEffect } from 'react'
import { useEffectEvent } from '../react/useEffectEvent'

/** In milliseconds. */
const timeout = 10_000

/**
 * Removes a web page's loading cover after a while, even if the page hasn't reported that it has loaded: a picture may
 * hang, or a download may have started instead.
 */
export function useLoadingCover(isCovered: boolean, uncover: () => void): void {
  const uncoverLate = useEffectEvent(uncover)
  useEffect(() => {
    if (!isCovered) return
    const timer = setTimeout(uncoverLate, timeout)
    return () => clearTimeout(timer)
  }, [isCovered])
}
