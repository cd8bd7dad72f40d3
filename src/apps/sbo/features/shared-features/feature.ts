import { fetchQuarlo } from '@feature/quarlo/fetchQuarlo'
import { fetchUnifiedLPI, fetchUnifiedLPIDatePicker } from '@feature/unified-lpi/fetchUnifiedLPI'
import { late } from '@vimble/foundation/late'
import { QUARLO_NATIVE, UNIFIED_LPI } from '../../base/navigation/screenNames'
import type { Feature } from '../../kit/Feature'
import { QuarloDrawerItem } from './QuarloDrawerItem'
import { texts } from './texts'

type SharedFeaturesTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends SharedFeaturesTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [UNIFIED_LPI]: { listingId?: string | number } | undefined
    [QUARLO_NATIVE]: { locale?: string } | undefined
    /** The calendar of the insights. */
    UnifiedLPIDatePicker: undefined
  }
}

const UnifiedLPI = late(async () => {
  const [{ SboUnifiedLPINavigator }] = await Promise.all([import('./SboUnifiedLPINavigator'), fetchUnifiedLPI()])
  return SboUnifiedLPINavigator
})

const Quarlo = late(async () => {
  const [{ SboQuarloNavigator }] = await Promise.all([import('./SboQuarloNavigator'), fetchQuarlo()])
  return SboQuarloNavigator
})

/** How the flavour opens what it shares with the other one. */
export const sharedFeatures: Feature = {
  texts,
  drawerScreens: { [QUARLO_NATIVE]: { component: Quarlo }, [UNIFIED_LPI]: { component: UnifiedLPI } },
  insights: {
    quarlo: {
      component: QuarloDrawerItem,
      isFor: ({ featureToggle, capabilityPermission }) =>
        featureToggle?.isAgentQuarloEnabled === true && capabilityPermission?.canAccessQuarlo === true
    }
  },
  rootScreens: { UnifiedLPIDatePicker: { component: late(fetchUnifiedLPIDatePicker) } }
}
