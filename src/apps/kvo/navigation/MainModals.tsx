import { BottomSheetDestination } from '../bottom-sheet/BottomSheetDestination'
import { Destination } from '../bottom-sheet/Destination'
import { createScreenStack } from './createScreenStack'
import { mainModalScreens } from './mainScreens'

const Stack = createScreenStack(mainModalScreens)

/** What there is to see for an agent who is signed in. */
export const MainModals = () => (
  <>
    <Stack />
    <BottomSheetDestination destination={Destination.MainModals} />
  </>
)
