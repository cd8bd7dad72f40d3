import { useEffect, useState } from 'react'

/** Follows a flag a moment later, so that what is over soon never shows. */
export function useDebouncedFlag(flag: boolean, delay = 2000): boolean {
  const [delayed, setDelayed] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setDelayed(flag), delay)
    return () => clearTimeout(timer)
  }, [flag, delay])
  return delayed
}
