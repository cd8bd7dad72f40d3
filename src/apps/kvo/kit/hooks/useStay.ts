import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { NOOP } from '../../base/constants/common'
import { useStore } from '../../stores/StoreProvider'

/** Keeps the agent on the screen, whichever way they leave; `onLeave` may let them go. The end of the session does. */
export function useStay(isHeld: boolean, onLeave: (leave: () => void) => void = NOOP): void {
  const navigation = useNavigation()
  const { auth } = useStore()
  usePreventRemove(isHeld, ({ data }) => {
    const leave = () => navigation.dispatch(data.action)
    if (auth.isLoggedIn) onLeave(leave)
    else leave()
  })
}
