import { useEffect, useState } from 'react'

const secondsUntil = (time: number) => Math.max(Math.ceil((time - Date.now()) / 1000), 0)

/** The whole seconds that are left; time goes on while the app is in the background. */
export function useCountdown(end: number): number {
  const [, redraw] = useState(0)
  const seconds = secondsUntil(end)
  const isRunning = seconds > 0
  useEffect(() => {
    if (!isRunning) return undefined
    const timer = setInterval(() => redraw(count => count + 1), 1000)
    return () => clearInterval(timer)
  }, [isRunning])
  return seconds
}
