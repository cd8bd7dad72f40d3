import { trigger } from 'react-native-haptic-feedback'

const HAPTIC_OPTIONS = { enableVibrateFallback: true, ignoreAndroidSystemSettings: false }

/** A short vibration that confirms the start of a drag. */
export const vibrate = () => trigger('impactMedium', HAPTIC_OPTIONS)
