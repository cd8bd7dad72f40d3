import { trigger } from 'react-native-haptic-feedback'

const HAPTIC_OPTIONS = { enableVibrateFallback: true, ignoreAndroidSystemSettings: false }

/** A short knock that tells the finger it holds something. */
export const knock = () => trigger('impactMedium', HAPTIC_OPTIONS)
