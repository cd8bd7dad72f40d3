import { useNavigation, usePreventRemove } from '@react-navigation/native'

export type IsSignedIn = () => boolean

/**
 * Keeps the agent on the screen, whichever way they try to leave. `onLeave` can let them go. After a sign-out, they can
 * always leave.
 */
export function usePreventLeave(
  isHeld: boolean,
  isSignedIn: IsSignedIn,
  onLeave: (leave: () => void) => void = () => {}
): void {
  const navigation = useNavigation()
  usePreventRemove(isHeld, ({ data }) => {
    const leave = () => navigation.dispatch(data.action)
    if (isSignedIn()) onLeave(leave)
    else leave()
  })
}
