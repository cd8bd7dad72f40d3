import { useEffect, useState } from 'react'
import { TouchCover } from './TouchCover'

/** How long new or changed buttons are blocked, in ms. Longer than the time between the taps of a double tap. */
const guardTime = 500

interface PressGuardProps {
  /** Identifies what a press does. When this changes, the buttons are blocked again. */
  resetKey?: string | number | boolean | null
}

/**
 * Blocks buttons that have just appeared or changed, because the second tap of a double tap may hit them by mistake.
 */
export function PressGuard({ resetKey = null }: PressGuardProps) {
  const [guard, setGuard] = useState({ resetKey: resetKey, isOver: false })
  // Reset while rendering. An effect would run too late: the changed buttons could be pressed for a moment.
  if (guard.resetKey !== resetKey) setGuard({ resetKey: resetKey, isOver: false })
  useEffect(() => {
    if (guard.isOver) return
    const timer = setTimeout(() => setGuard({ ...guard, isOver: true }), guardTime)
    return () => clearTimeout(timer)
  }, [guard])
  return !guard.isOver && <TouchCover />
}
