import { useAtomValue } from 'jotai'
import { getPageLocation } from '../header/getPageLocation'
import { currentScreenAtom } from '../header/headerAtoms'
import { useFlowTracker } from '../useFlowTracker'
import { useHostNavigation } from './HostNavigation'

/** Gives a function that leaves the flow. `ExitGuard` sees to it that nothing is lost. */
export function useExit() {
  const track = useFlowTracker()
  const host = useHostNavigation()
  const screen = useAtomValue(currentScreenAtom)
  return () => {
    track('click_exit', { pageLocation: getPageLocation(screen) })
    host.goBack()
  }
}
