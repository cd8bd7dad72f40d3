import { useKeyboardHeight as useCoveredHeight } from '@platform/input/useKeyboardHeight'
import { useEffect, useState } from 'react'
import { LayoutAnimation, Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** How long the keyboard takes to open or close, in ms. */
const DURATION = 250
const { keyboard, easeInEaseOut } = LayoutAnimation.Types
const slide = { duration: DURATION, update: { type: Platform.OS === 'ios' ? keyboard : easeInEaseOut } }

/** Returns the keyboard's height without the bottom inset. Changes are animated along with the keyboard. */
export function useKeyboardHeight(): number {
  const covered = useCoveredHeight()
  const { bottom } = useSafeAreaInsets()
  const currentHeight = Math.max(0, covered - bottom)
  const [height, setHeight] = useState(currentHeight)
  useEffect(() => {
    if (currentHeight === height) return
    LayoutAnimation.configureNext(slide)
    setHeight(currentHeight)
  }, [currentHeight, height])
  return height
}
