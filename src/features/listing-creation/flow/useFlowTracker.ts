import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { atom, useSetAtom } from 'jotai'
import { listingCreationEventTrackingAtom } from './listingAtoms'

const readTrackingAtom = atom(null, get => get(listingCreationEventTrackingAtom))

/** Gives a function that sends the flow's event with what every step tells; call it from effects and presses. */
export function useFlowTracker() {
  const track = useScreenEventTracker()
  const readTracking = useSetAtom(readTrackingAtom)
  return (label: string, properties?: object) => {
    const { event, payload } = readTracking()
    track(event, { ...payload, ...properties, label })
  }
}
