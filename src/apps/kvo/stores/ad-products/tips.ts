import { COUNTRY, Countries } from '../../base/constants/build'

// Each is offered once; the app's state remembers which were shown.

export const getIsZephraOnboardingModalAvailable = (hasShown: boolean): boolean => COUNTRY === Countries.Th && !hasShown

export const getIsAvailabilityStatusTipVisible = (hasShown: boolean): boolean => !hasShown
