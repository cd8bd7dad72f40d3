import { Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

// Only Android has these values, and browsers have no constants at all.
const androidConstants = Platform.constants as { Release?: string; Model?: string } | undefined

/** The phone that the app runs on. In browsers, the model is "web". */
export const device = {
  systemVersion: androidConstants?.Release ?? String(Platform.Version ?? ''),
  model: androidConstants?.Model ?? Platform.OS,
  /** API level of Android. Infinite on other systems, so that they never count as an old version. */
  sdk: Platform.OS === 'android' ? Number(Platform.Version) : Number.POSITIVE_INFINITY,
  /** The height of the status bar. */
  topInset: initialWindowMetrics?.insets.top ?? 0
}
