import { observer } from 'mobx-react-lite'
import { BottomSheetDestination } from '../bottom-sheet/BottomSheetDestination'
import { Destination } from '../bottom-sheet/Destination'
import { AutomationInfo } from '../listeners/AutomationInfo'
import { useStore } from '../stores/StoreProvider'
import { createScreenStack } from './createScreenStack'
import { mainModalScreens } from './mainScreens'

const Stack = createScreenStack(mainModalScreens)

/** What there is to see for an agent who is signed in. */
export const MainModals = observer(() => {
  const { appState } = useStore()
  return (
    <>
      <Stack />
      <BottomSheetDestination destination={Destination.MainModals} />
      {appState.isAutomationMode && <AutomationInfo />}
    </>
  )
})
