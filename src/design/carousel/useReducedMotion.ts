import { useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Returns whether the user wants reduced motion. The animation library's own hook would add 430 KB. */
export function useReducedMotion(): boolean {
  const [isReduced, setReduced] = useState(false)
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(
      isEnabled => isEnabled && setReduced(true),
      () => undefined
    )
  }, [])
  return isReduced
}
