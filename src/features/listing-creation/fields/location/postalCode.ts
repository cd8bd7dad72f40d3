import { BuildProfile } from '@platform/build/BuildProfile'

/** Returns the exact number of digits in a postal code. */
export const getPostalCodeMaxLength = (profile: BuildProfile): number => (profile === BuildProfile.Singapore ? 6 : 5)
