import { NavigationContext } from '@react-navigation/native'
import { TouchCover } from '@vimble/front/TouchCover'
import { useContext, useEffect, useState } from 'react'

/** Longer than the pause between two presses that belong together. */
const restTime = 500

interface FooterRestProps {
  /** What a press would do. Once that is something else, the buttons rest again. */
  of?: string | number | boolean | null
}

/**
 * Lies over buttons that pay, delete or lead on, and lets them rest once they come to the front or change their
 * meaning: the second of two quick presses was for what stood there before.
 */
export function FooterRest({ of = null }: FooterRestProps) {
  const navigation = useContext(NavigationContext)
  const [rest, setRest] = useState({ of, isOver: false })
  // While drawing, so that the changed buttons never lie open.
  if (rest.of !== of) setRest({ of, isOver: false })
  useEffect(() => navigation?.addListener('focus', () => setRest(({ of }) => ({ of, isOver: false }))), [navigation])
  useEffect(() => {
    if (rest.isOver) return
    const timer = setTimeout(() => setRest({ ...rest, isOver: true }), restTime)
    return () => clearTimeout(timer)
  }, [rest])
  return !rest.isOver && <TouchCover />
}
