import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { AGENT_PROFILE } from '../../../base/constants/screenNames'
import { knownScreens } from '../../../base/navigation/knownScreens'
import type { Hint } from '../../../kit/Feature'
import { hasNativeAgentProfile } from '../../../kit/hooks/useNativeAgentProfile'
import { hasProfileV2 } from '../../../kit/hooks/useProfileV2'

const options = { isUnseen: true }

/** Hints that the home screen shows once, as soon as the feature that they explain is available. */
export const hints: Hint[] = [
  {
    overlay: lazyComponent(
      async () => (await import('./NotificationCenterTooltip')).NotificationCenterTooltip,
      undefined,
      options
    ),
    isDue: ({ appState, features }) =>
      !!features.data.DORVELLE_NOTIFICATION_CENTER && !appState.hasNotificationCenterOnboardingShown
  },
  {
    overlay: lazyComponent(
      async () => (await import('./SellWithMeIntroduction')).SellWithMeIntroduction,
      undefined,
      options
    ),
    isDue: store =>
      knownScreens.has(AGENT_PROFILE) &&
      !store.appState.hasShownSellWithMeOnboardingModal &&
      hasProfileV2(store) &&
      hasNativeAgentProfile(store)
  }
]
