import { useEffect, useState } from 'react'

/** Returns a flag with a delay, so that short changes never show. */
export function useDebouncedFlag(flag: boolean, delay = 2000): boolean {
  const [delayed, setDelayed] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setDelayed(flag), delay)
    return () => clearTimeout(timer)
  }, [flag, delay])
  return delayed
}
