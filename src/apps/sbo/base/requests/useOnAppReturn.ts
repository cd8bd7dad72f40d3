import { useReturnToApp } from '@platform/app/useReturnToApp'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef } from 'react'

/**
 * Calls `act` when the agent returns to the app. If another screen is open, calls it when this screen is focused again.
 */
export function useOnAppReturn(act: () => unknown): void {
  const navigation = useNavigation()
  const isDue = useRef(false)
  const handleReturn = useEffectEvent(() => {
    isDue.current = !navigation.isFocused()
    if (!isDue.current) act()
  })
  useReturnToApp(handleReturn)
  useFocusEffect(
    useCallback(() => {
      if (isDue.current) handleReturn()
    }, [])
  )
}
