import { COUNTRY, Countries } from '../../base/constants/build'

// Each is offered once; the app's state remembers which were shown.

/** There is no such introduction yet, and other tips must not wait for it. */
export const getIsZephraOnboardingModalAvailable = (_hasShown: boolean): boolean => false

/** Thailand's agents mark listings as sold instead. */
export const getIsAvailabilityStatusTipVisible = (hasShown: boolean): boolean => COUNTRY !== Countries.Th && !hasShown
