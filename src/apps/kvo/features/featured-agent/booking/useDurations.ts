import { getDurationTabs } from '../../../stores/featured-agent/bookingTabs'
import { useStore } from '../../../stores/StoreProvider'

/** For how long this agent can book. For observers. */
export function useDurations() {
  const { data } = useStore().features
  return getDurationTabs({
    shouldExclude180: data['180days-booking-period'],
    shouldExclude90: data['90days-booking-period'],
    shouldExclude30: data['30days-booking-period']
  })
}
