import { keepFocus } from '@platform/keptFocus'
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { type RefObject, useEffect } from 'react'

/** Keys and screen readers are led into each screen, and go on where they were when the agent goes back. */
export function useKeptFocus(container: RefObject<NavigationContainerRef<ParamListBase> | null>) {
  useEffect(() => {
    const focus = keepFocus(() => {
      const { key } = container.current?.getCurrentRoute() ?? {}
      const { title } = (container.current?.getCurrentOptions() ?? {}) as { title?: string }
      return key ? { key, title } : undefined
    })
    const stopListening = container.current?.addListener('state', focus.follow)
    return () => {
      focus.stop()
      stopListening?.()
    }
  }, [container])
}
