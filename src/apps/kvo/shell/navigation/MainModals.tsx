import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { observer } from 'mobx-react-lite'
import { BottomSheetDestination } from '../../kit/bottom-sheet/BottomSheetDestination'
import { Destination } from '../../kit/bottom-sheet/Destination'
import { createScreenStack } from '../../kit/navigation/createScreenStack'
import { useStore } from '../../stores/StoreProvider'
import { AutomationInfo } from '../listeners/AutomationInfo'
import { mainModalScreens } from './mainScreens'

const LiveLeads = lazyComponent(
  async () => (await import('../../features/leads/live/LiveLeads')).LiveLeads,
  undefined,
  {
    isUnseen: true
  }
)

const Stack = createScreenStack(mainModalScreens)

/** The main navigation for signed-in agents. */
export const MainModals = observer(() => {
  const { appState } = useStore()
  return (
    <>
      <Stack />
      <BottomSheetDestination destination={Destination.MainModals} />
      <LiveLeads />
      {appState.isAutomationMode && <AutomationInfo />}
    </>
  )
})
