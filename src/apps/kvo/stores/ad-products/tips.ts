import { COUNTRY, Countries } from '../../base/constants/build'

// Each tip is shown once. `AppState` remembers which ones were shown.

/** Always false, because there is no onboarding for Zephra yet. Other tips must not wait for it. */
export const getIsZephraOnboardingModalAvailable = (_hasShown: boolean): boolean => false

/** Whether to show the tip about availability. Not in Thailand, where agents mark listings as sold instead. */
export const getIsAvailabilityStatusTipVisible = (hasShown: boolean): boolean => COUNTRY !== Countries.Th && !hasShown
