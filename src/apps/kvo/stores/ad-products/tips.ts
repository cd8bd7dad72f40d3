import { COUNTRY, Countries } from '../../base/constants/build'

// Each is offered once; the app's state remembers which were shown.

export const getIsZephraOnboardingModalAvailable = (hasShown: boolean): boolean => COUNTRY === Countries.Th && !hasShown

/** Thailand's agents mark listings as sold instead. */
export const getIsAvailabilityStatusTipVisible = (hasShown: boolean): boolean => COUNTRY !== Countries.Th && !hasShown
