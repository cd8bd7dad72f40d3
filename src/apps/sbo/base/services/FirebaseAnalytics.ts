import { analyticsClient } from '@platform/vendors/analytics'

/** Sends Sembrio's own analytics events. Their parameters must not be nested. */
export const FirebaseAnalytics = {
  logEvent: (name: string, parameters: Record<string, unknown>): Promise<void> =>
    analyticsClient().track(name, parameters)
}
