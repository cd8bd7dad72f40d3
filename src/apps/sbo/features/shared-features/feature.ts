import { fetchUnifiedLPI, fetchUnifiedLPIDatePicker } from '@feature/unified-lpi/fetchUnifiedLPI'
import { late } from '@vimble/foundation/late'
import { UNIFIED_LPI } from '../../base/navigation/screenNames'
import type { Feature } from '../../kit/Feature'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [UNIFIED_LPI]: { listingId?: string | number } | undefined
    /** The calendar of the insights. */
    UnifiedLPIDatePicker: undefined
  }
}

const UnifiedLPI = late(async () => {
  const [{ SboUnifiedLPINavigator }] = await Promise.all([import('./SboUnifiedLPINavigator'), fetchUnifiedLPI()])
  return SboUnifiedLPINavigator
})

/** How the flavour opens what it shares with the other one. */
export const sharedFeatures: Feature = {
  drawerScreens: { [UNIFIED_LPI]: { component: UnifiedLPI } },
  rootScreens: { UnifiedLPIDatePicker: { component: late(fetchUnifiedLPIDatePicker) } }
}
