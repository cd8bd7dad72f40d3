import { useEffect, useState } from 'react'

/** Debounces a flag, so that short changes are ignored. `delay` is in ms. */
export function useDebouncedFlag(flag: boolean, delay = 2000): boolean {
  const [delayed, setDelayed] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setDelayed(flag), delay)
    return () => clearTimeout(timer)
  }, [flag, delay])
  return delayed
}
