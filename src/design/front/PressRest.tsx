import { useEffect, useState } from 'react'
import { TouchCover } from './TouchCover'

/** Longer than the pause between two presses that belong together. */
const restTime = 500

interface PressRestProps {
  /** What a press would do. Once that is something else, the buttons rest again. */
  of?: string | number | boolean | null
}

/** Lies over buttons that have just come up or changed: the second of two quick presses was for what stood there before. */
export function PressRest({ of = null }: PressRestProps) {
  const [rest, setRest] = useState({ of, isOver: false })
  // While drawing, so that the changed buttons never lie open.
  if (rest.of !== of) setRest({ of, isOver: false })
  useEffect(() => {
    if (rest.isOver) return
    const timer = setTimeout(() => setRest({ ...rest, isOver: true }), restTime)
    return () => clearTimeout(timer)
  }, [rest])
  return !rest.isOver && <TouchCover />
}
