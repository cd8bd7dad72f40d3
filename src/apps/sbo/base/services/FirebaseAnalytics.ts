import { analyticsClient } from '@platform/analytics'

/** Where the flavour's own events go, each with a flat map of parameters. */
export const FirebaseAnalytics = {
  logEvent: (name: string, parameters: Record<string, unknown>): Promise<void> =>
    analyticsClient().track(name, parameters)
}
