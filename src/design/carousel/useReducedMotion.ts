import { useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Whether the user wants less motion. The animation library tells it too, at the price of its 430 KB. */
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
