import { analyticsClient } from '@platform/analytics'

/** Receives Sembrio's own events, each with flat parameters. */
export const FirebaseAnalytics = {
  logEvent: (name: string, parameters: Record<string, unknown>): Promise<void> =>
    analyticsClient().track(name, parameters)
}
