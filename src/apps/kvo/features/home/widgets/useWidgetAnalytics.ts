import { useAnalytics } from '../../../base/hooks/useAnalytics'

/** Returns a function that reports presses on the dashboard to analytics. */
export function useWidgetAnalytics() {
  const { dashboardAnalytics } = useAnalytics()
  return (event: string, payload: { Widget: string; Title?: string }) =>
    dashboardAnalytics.sendAnalytics(event, { eventPayLoad: JSON.stringify(payload) })
}
