import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { useAtomValue } from 'jotai'
import { listingCreationEventTrackingAtom } from './listingAtoms'

/** Gives a function that sends the flow's event with what every step tells; call it from effects and presses. */
export function useFlowTracker() {
  const track = useScreenEventTracker()
  const tracking = useAtomValue(listingCreationEventTrackingAtom)
  return (label: string, properties?: object) => track(tracking.event, { ...tracking.payload, ...properties, label })
}
