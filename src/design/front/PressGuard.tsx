import { useEffect, useState } from 'react'
import { TouchCover } from './TouchCover'

/** Longer than the time between the taps of a double tap, in ms. */
const guardTime = 500

interface PressGuardProps {
  /** Identifies what a press does. When this changes, the buttons are blocked again. */
  resetKey?: string | number | boolean | null
}

/**
 * Blocks buttons that have just appeared or changed: the second tap of a double tap was meant for what was there
 * before.
 */
export function PressGuard({ resetKey = null }: PressGuardProps) {
  const [guard, setGuard] = useState({ resetKey: resetKey, isOver: false })
  // Reset while rendering, so that changed buttons are never uncovered.
  if (guard.resetKey !== resetKey) setGuard({ resetKey: resetKey, isOver: false })
  useEffect(() => {
    if (guard.isOver) return
    const timer = setTimeout(() => setGuard({ ...guard, isOver: true }), guardTime)
    return () => clearTimeout(timer)
  }, [guard])
  return !guard.isOver && <TouchCover />
}
