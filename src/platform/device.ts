import { Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

// Browsers have none.
const { Release, Model }: { Release?: string; Model?: string } = { ...Platform.constants }

/** The phone that the app runs on. A browser is none, and says so. */
export const device = {
  systemVersion: Release ?? String(Platform.Version ?? ''),
  model: Model ?? Platform.OS,
  /** What Android's versions are to programs. Others count as new. */
  sdk: Platform.OS === 'android' ? Number(Platform.Version) : Number.POSITIVE_INFINITY,
  /** The height of the status bar. */
  topInset: initialWindowMetrics?.insets.top ?? 0
}
