import { ActionLabel, Category, Event, SegmentActions } from '../../base/analytics/listingEvents'
import { useSegment } from '../../base/contexts/useSegment'

/** Returns a function that tracks events on the listing performance screen. */
export function useLpiEvent() {
  const { sendEvent } = useSegment()
  return (name: keyof typeof SegmentActions, properties: object) =>
    sendEvent(Category.Lpi, Event.Lpi, { ...properties, action: SegmentActions[name] }, ActionLabel[name])
}
