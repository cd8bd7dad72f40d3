import { useState } from 'react'
import { getDurationTabs } from '../../../stores/featured-agent/bookingTabs'
import { useStore } from '../../../stores/StoreProvider'

/** Returns the durations that this agent can book. Use in observers only. */
export function useDurations() {
  const { data } = useStore().features
  return getDurationTabs({
    shouldExclude180: data['180days-booking-period'],
    shouldExclude90: data['90days-booking-period'],
    shouldExclude30: data['30days-booking-period']
  })
}

/**
 * Holds the selected duration, which defaults to the shortest one. `durationTabKey` is undefined if the agent can't
 * book any duration.
 */
export function useSelectedDuration() {
  const tabs = useDurations() ?? []
  const [selectedIndex, setIndex] = useState<number>()
  const index = selectedIndex ?? Math.max(tabs.length - 1, 0)
  return { index, setIndex, durationTabKey: tabs[index]?.tabKey }
}
