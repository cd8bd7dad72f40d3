import { useFocusEffect } from '@react-navigation/native'
import { lowerEdge } from '@vimble/front/lowerEdge'
import { useCallback, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** Keeps messages above what a screen has so far up from the window's lower edge, while the screen is in front. */
export function useControlsInFront(reach: number) {
  useFocusEffect(useCallback(() => (reach > 0 ? lowerEdge.add('control', reach) : undefined), [reach]))
}

/**
 * Keeps messages above the buttons at the foot of a screen. Give the result to their view as `onLayout`.
 * `below` is what lies between the view and the window's lower edge.
 */
export function useFooterBar(below = 0) {
  const [height, setHeight] = useState(0)
  useControlsInFront(height && height + below)
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}
