import { useFocusEffect } from '@react-navigation/native'
import { lowerEdge } from '@vimble/front/lowerEdge'
import { useCallback, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/**
 * Keeps messages above a screen's controls while the screen is in front. `reach` is how far the controls extend from
 * the window's bottom edge.
 */
export function useControlsInFront(reach: number) {
  useFocusEffect(useCallback(() => (reach > 0 ? lowerEdge.add('control', reach) : undefined), [reach]))
}

/**
 * Keeps messages above the buttons at the bottom of a screen. Pass the result to their view as `onLayout`. `below` is
 * the distance between the view and the window's bottom edge.
 */
export function useFooterLayout(below = 0) {
  const [height, setHeight] = useState(0)
  useControlsInFront(height && height + below)
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}
