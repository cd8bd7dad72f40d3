import { useEffectEvent } from '@platform/useEffectEvent'
import { useReturnToApp } from '@platform/useReturnToApp'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef } from 'react'

/** Calls `act` after the agent was away from the app, as soon as this screen is in front. Days may have passed. */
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
