import { manageScreenFocus } from '@platform/accessibility/keptFocus'
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { type RefObject, useEffect } from 'react'

/** Moves the keyboard and screen reader focus into each new screen, and restores it when the agent goes back. */
export function useScreenFocus(container: RefObject<NavigationContainerRef<ParamListBase> | null>) {
  useEffect(() => {
    const focus = manageScreenFocus(() => {
      const { key } = container.current?.getCurrentRoute() ?? {}
      const { title } = (container.current?.getCurrentOptions() ?? {}) as { title?: string }
      return key ? { key, title } : undefined
    })
    const stopListening = container.current?.addListener('state', focus.handleScreenChange)
    return () => {
      focus.stop()
      stopListening?.()
    }
  }, [container])
}
