import { atom, useSetAtom } from 'jotai'
import { getPageLocation } from '../header/getPageLocation'
import { currentScreenAtom } from '../header/headerAtoms'
import { useFlowTracker } from '../useFlowTracker'
import { useHostNavigation } from './HostNavigation'

// Read at the press: a step that listens to it would be drawn anew when it is left.
const readScreenAtom = atom(null, get => get(currentScreenAtom))

/** Gives a function that leaves the flow. `ExitGuard` sees to it that nothing is lost. */
export function useExit() {
  const track = useFlowTracker()
  const host = useHostNavigation()
  const readScreen = useSetAtom(readScreenAtom)
  return () => {
    track('click_exit', { pageLocation: getPageLocation(readScreen()) })
    host.goBack()
  }
}
