import { backButton } from '@platform/navigation/backButton'
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { type RefObject, useEffect } from 'react'

/** Makes the browser's back button go back through the screens, like a phone's. */
export function useBackButton(container: RefObject<NavigationContainerRef<ParamListBase> | null>) {
  useEffect(() => {
    backButton.setHandler(() => {
      const canGoBack = container.current?.canGoBack() ?? false
      if (canGoBack) container.current?.goBack()
      return canGoBack
    })
    return container.current?.addListener('state', backButton.hold)
  }, [container])
}
