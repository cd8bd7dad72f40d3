import { Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

// Only Android tells them, and browsers have none at all.
const facts = Platform.constants as { Release?: string; Model?: string } | undefined

/** The phone that the app runs on. A browser is none, and says so. */
export const device = {
  systemVersion: facts?.Release ?? String(Platform.Version ?? ''),
  model: facts?.Model ?? Platform.OS,
  /** What Android's versions are to programs. Others count as new. */
  sdk: Platform.OS === 'android' ? Number(Platform.Version) : Number.POSITIVE_INFINITY,
  /** The height of the status bar. */
  topInset: initialWindowMetrics?.insets.top ?? 0
}
