import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { change } from '../stores/change'
import { bottomBars } from './bottomBars'

/** The screen in front; the one before it may leave later. */
let front: object | undefined

/** Keeps messages above the buttons at the foot of a screen. Give the result to their view as `onLayout`. */
export function useFooterBar() {
  const [height, setHeight] = useState(0)
  useFocusEffect(
    useCallback(() => {
      const mine = {}
      front = mine
      change(bottomBars, { footer: height })
      return () => {
        if (front === mine) change(bottomBars, { footer: 0 })
      }
    }, [height])
  )
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}
