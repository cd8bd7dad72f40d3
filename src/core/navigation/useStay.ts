import { useNavigation, usePreventRemove } from '@react-navigation/native'

/** Tells whether the agent is still signed in. */
export type IsSignedIn = () => boolean

/** Keeps the agent on the screen, whichever way they leave; `onLeave` may let them go. The end of the session does. */
export function useStay(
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
