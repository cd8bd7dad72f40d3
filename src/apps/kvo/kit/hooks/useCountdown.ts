import { useEffect, useState } from 'react'

function secondsLeft(start: number, wait: number): number {
  const gone = Date.now() - start
  // Before its start, the clock has been put right since.
  return gone < 0 ? 0 : Math.max(Math.ceil((wait - gone) / 1000), 0)
}

/** The whole seconds that are left of `wait` milliseconds; time goes on while the app is in the background. */
export function useCountdown(start: number, wait: number): number {
  const [, redraw] = useState(0)
  const seconds = secondsLeft(start, wait)
  const isRunning = seconds > 0
  useEffect(() => {
    if (!isRunning) return undefined
    const timer = setInterval(() => redraw(count => count + 1), 1000)
    return () => clearInterval(timer)
  }, [isRunning])
  return seconds
}
