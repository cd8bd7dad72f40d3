import { useEffectEvent } from '@platform/useEffectEvent'
import { useReturnToApp } from '@platform/useReturnToApp'
import { useNavigation } from '@react-navigation/native'

/** Calls `act` when the agent comes back to the app, and this screen is in front: days may have passed. */
export function useReturn(act: () => unknown): void {
  const navigation = useNavigation()
  const comeBack = useEffectEvent(() => {
    if (navigation.isFocused()) act()
  })
  useReturnToApp(comeBack)
}
