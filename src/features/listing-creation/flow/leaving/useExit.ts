import { atom, useSetAtom } from 'jotai'
import { getPageLocation } from '../header/getPageLocation'
import { currentScreenAtom } from '../header/headerAtoms'
import { useFlowTracker } from '../useFlowTracker'
import { useHostNavigation } from './HostNavigation'

// Read the current screen only on press. A subscription would render the step again when the agent leaves it.
const readScreenAtom = atom(null, get => get(currentScreenAtom))

/** Returns a function that leaves the editor. `ExitGuard` makes sure that nothing is lost. */
export function useExit() {
  const track = useFlowTracker()
  const host = useHostNavigation()
  const readScreen = useSetAtom(readScreenAtom)
  return () => {
    track('click_exit', { pageLocation: getPageLocation(readScreen()) })
    host.goBack()
  }
}
