import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { useAtomValue } from 'jotai'
import { useTexts } from '../../texts/useTexts'
import { getPageLocation } from '../header/getPageLocation'
import { HeaderButton } from '../header/HeaderButton'
import { currentScreenAtom } from '../header/headerAtoms'
import { useFlowTracker } from '../useFlowTracker'
import { useHostNavigation } from './HostNavigation'

/** Leaves the flow. `ExitGuard` sees to it that nothing is lost. */
export function ExitButton() {
  const t = useTexts()
  const track = useFlowTracker()
  const host = useHostNavigation()
  const screen = useAtomValue(currentScreenAtom)
  const exit = () => {
    track('click_exit', { pageLocation: getPageLocation(screen) })
    host.goBack()
  }
  return <HeaderButton icon={CrossedLargeCloseOutline} label={t('exit')} onPress={exit} />
}
