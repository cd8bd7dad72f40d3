import { useRoute } from '@react-navigation/native'
import { FEATURED_AGENT_ACCOUNT_MANAGER, FEATURED_AGENT_BOOKING } from '../../../base/constants/screenNames'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { FeaturedAgentBookingStack as options } from '../../../kit/header-options/productStacks'
import { createScreenStack } from '../../../kit/navigation/createScreenStack'
import { FeaturedAgentBookingAccountManagerScreen } from '../manage/FeaturedAgentBookingAccountManagerScreen'
import { FeaturedAgentBookingScreen } from './FeaturedAgentBookingScreen'

const Stack = createScreenStack({
  [FEATURED_AGENT_BOOKING]: { component: FeaturedAgentBookingScreen, options: options[FEATURED_AGENT_BOOKING] },
  [FEATURED_AGENT_ACCOUNT_MANAGER]: {
    component: FeaturedAgentBookingAccountManagerScreen,
    options: options[FEATURED_AGENT_ACCOUNT_MANAGER]
  }
})

/** Screens to book one slot, and to contact the account manager for more credits. */
export function FeaturedAgentBookingStack() {
  const { params } = useRoute<ScreenRoute<typeof FEATURED_AGENT_BOOKING>>()
  return <Stack initialRouteName={FEATURED_AGENT_BOOKING} initialParams={params} />
}
