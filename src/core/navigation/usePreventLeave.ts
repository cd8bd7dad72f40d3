import { useNavigation, usePreventRemove } from '@react-navigation/native'

export type IsSignedIn = () => boolean

/**
 * Keeps the agent on the screen, whichever way they try to leave. `onLeave` can call `leave` to let them go. After a
 * sign-out, they can always leave.
 */
export function usePreventLeave(
  isBlocked: boolean,
  isSignedIn: IsSignedIn,
  onLeave: (leave: () => void) => void = () => {}
): void {
  const navigation = useNavigation()
  usePreventRemove(isBlocked, ({ data }) => {
    const leave = () => navigation.dispatch(data.action)
    if (isSignedIn()) onLeave(leave)
    else leave()
  })
}
