import { BuildProfile } from '@platform/BuildProfile'

/** The number of digits of a postal code, which is also the most that one can have. */
export const getPostalCodeMaxLength = (profile: BuildProfile): number => (profile === BuildProfile.Singapore ? 6 : 5)
