import { useRoute } from '@react-navigation/native'
import { FEATURED_AGENT_ACCOUNT_MANAGER, FEATURED_AGENT_MANAGE } from '../../../base/constants/screenNames'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { FeaturedAgentManageBookingStack as options } from '../../../kit/header-options/productStacks'
import { createScreenStack } from '../../../kit/navigation/createScreenStack'
import { FeaturedAgentBookingAccountManagerScreen } from './FeaturedAgentBookingAccountManagerScreen'
import { FeaturedAgentBookingManageScreen } from './FeaturedAgentBookingManageScreen'

const Stack = createScreenStack({
  [FEATURED_AGENT_MANAGE]: { component: FeaturedAgentBookingManageScreen, options: options[FEATURED_AGENT_MANAGE] },
  [FEATURED_AGENT_ACCOUNT_MANAGER]: {
    component: FeaturedAgentBookingAccountManagerScreen,
    options: options[FEATURED_AGENT_ACCOUNT_MANAGER]
  }
})

/** Screens to manage one booked slot, and to contact the account manager for more credits. */
export function FeaturedAgentManageBookingStack() {
  const { params } = useRoute<ScreenRoute<typeof FEATURED_AGENT_MANAGE>>()
  return <Stack initialRouteName={FEATURED_AGENT_MANAGE} initialParams={params} />
}
