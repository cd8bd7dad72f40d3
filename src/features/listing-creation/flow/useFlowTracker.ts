import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { atom, useSetAtom } from 'jotai'
import { listingCreationEventTrackingAtom } from './listingAtoms'

const readTrackingAtom = atom(null, get => get(listingCreationEventTrackingAtom))

/**
 * Returns a function that sends an analytics event with the data that all steps have in common. Only call it in effects
 * and event handlers.
 */
export function useFlowTracker() {
  const track = useScreenEventTracker()
  const readTracking = useSetAtom(readTrackingAtom)
  return (label: string, properties?: object) => {
    const { event, payload } = readTracking()
    track(event, { ...payload, ...properties, label })
  }
}
