import { useEffect, useState } from 'react'

function secondsLeft(start: number, wait: number): number {
  const elapsed = Date.now() - start
  // If `start` is in the future, the phone's clock has been set back in the meantime. Don't wait any longer then.
  return elapsed < 0 ? 0 : Math.max(Math.ceil((wait - elapsed) / 1000), 0)
}

/** Counts down from `wait` ms after `start`, and returns the remaining seconds. Time in the background counts, too. */
export function useCountdown(start: number, wait: number): number {
  const [, rerender] = useState(0)
  const seconds = secondsLeft(start, wait)
  const isRunning = seconds > 0
  useEffect(() => {
    if (!isRunning) return undefined
    const timer = setInterval(() => rerender(count => count + 1), 1000)
    return () => clearInterval(timer)
  }, [isRunning])
  return seconds
}
