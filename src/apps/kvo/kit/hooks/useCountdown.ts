import { useEffect, useState } from 'react'

function secondsLeft(start: number, wait: number): number {
  const elapsed = Date.now() - start
  // If the start is in the future, the clock has been corrected since.
  return elapsed < 0 ? 0 : Math.max(Math.ceil((wait - elapsed) / 1000), 0)
}

/** Returns how many seconds are left of `wait` milliseconds. Time in the background counts. */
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
