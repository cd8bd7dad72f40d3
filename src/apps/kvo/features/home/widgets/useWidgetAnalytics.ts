import { useAnalytics } from '../../../base/hooks/useAnalytics'

/** Gives the function that tells analytics what was pressed on the dashboard. */
export function useWidgetAnalytics() {
  const { dashboardAnalytics } = useAnalytics()
  return (event: string, payload: { Widget: string; Title?: string }) =>
    dashboardAnalytics.sendAnalytics(event, { eventPayLoad: JSON.stringify(payload) })
}
