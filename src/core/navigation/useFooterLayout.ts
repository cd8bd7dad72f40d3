import { useFocusEffect } from '@react-navigation/native'
import { bottomElements } from '@vimble/front/bottomElements'
import { useCallback, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/**
 * Keeps snackbars above a screen's controls while the screen is focused. `coveredHeight` is how far the controls extend
 * from the window's bottom edge.
 */
export function useMessagesAboveControls(coveredHeight: number) {
  useFocusEffect(
    useCallback(() => (coveredHeight > 0 ? bottomElements.add('control', coveredHeight) : undefined), [coveredHeight])
  )
}

/**
 * Keeps snackbars above the buttons at the bottom of a screen. Pass the result to the buttons' view as `onLayout`.
 * `below` is the distance between that view and the window's bottom edge.
 */
export function useFooterLayout(below = 0) {
  const [height, setHeight] = useState(0)
  useMessagesAboveControls(height && height + below)
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}
