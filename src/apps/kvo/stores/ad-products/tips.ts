import { COUNTRY, Countries } from '../../base/constants/build'

// Each tip is shown once. `AppState` remembers which ones were shown.

/** This introduction doesn't exist yet, and other tips must not wait for it. */
export const getIsZephraOnboardingModalAvailable = (_hasShown: boolean): boolean => false

/** Thai agents mark listings as sold instead. */
export const getIsAvailabilityStatusTipVisible = (hasShown: boolean): boolean => COUNTRY !== Countries.Th && !hasShown
