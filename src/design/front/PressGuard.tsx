import { useEffect, useState } from 'react'
import { TouchCover } from './TouchCover'

/** Longer than the time between the taps of a double tap, in ms. */
const restTime = 500

interface PressRestProps {
  /** Identifies what a press does. When this changes, the buttons are blocked again. */
  of?: string | number | boolean | null
}

/**
 * Blocks buttons that have just appeared or changed: the second tap of a double tap was meant for what was there
 * before.
 */
export function PressGuard({ of = null }: PressRestProps) {
  const [rest, setRest] = useState({ of, isOver: false })
  // Reset while rendering, so that changed buttons are never uncovered.
  if (rest.of !== of) setRest({ of, isOver: false })
  useEffect(() => {
    if (rest.isOver) return
    const timer = setTimeout(() => setRest({ ...rest, isOver: true }), restTime)
    return () => clearTimeout(timer)
  }, [rest])
  return !rest.isOver && <TouchCover />
}
