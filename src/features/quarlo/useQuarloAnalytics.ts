import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { useMemo } from 'react'
import { Platform } from 'react-native'

/** Where Quarlo was opened from. */
export const QuarloEventLocation = { ToolsTab: 'tools_tab', InsightsMenu: 'insights_menu' } as const
export type QuarloEventLocation = (typeof QuarloEventLocation)[keyof typeof QuarloEventLocation]

const QUARLO_EVENT = 'quarlo'

/** Returns a function for each event. */
export function useQuarloAnalytics() {
  const track = useScreenEventTracker()
  return useMemo(
    () => ({
      trackEntryClick: (location: QuarloEventLocation) =>
        track(QUARLO_EVENT, {
          label: 'click_quarlo_entry',
          category: QUARLO_EVENT,
          platform: Platform.OS,
          event_location: location
        })
    }),
    [track]
  )
}
