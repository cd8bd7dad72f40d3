import { keepFocus } from '@platform/keptFocus'
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { type RefObject, useEffect } from 'react'

/** Whoever goes back by keys or with a screen reader goes on where they were in that screen. */
export function useKeptFocus(container: RefObject<NavigationContainerRef<ParamListBase> | null>) {
  useEffect(() => {
    const focus = keepFocus(() => container.current?.getCurrentRoute()?.key)
    const stopListening = container.current?.addListener('state', focus.giveBack)
    return () => {
      focus.stop()
      stopListening?.()
    }
  }, [container])
}
