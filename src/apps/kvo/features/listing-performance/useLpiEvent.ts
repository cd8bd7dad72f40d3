import { ActionLabel, Category, Event, SegmentActions } from '../../base/analytics/listingEvents'
import { useSegment } from '../../base/contexts/useSegment'

/** Reports what the agent does on the screen of a listing's performance. */
export function useLpiEvent() {
  const { sendEvent } = useSegment()
  return (name: keyof typeof SegmentActions, properties: object) =>
    sendEvent(Category.Lpi, Event.Lpi, { ...properties, action: SegmentActions[name] }, ActionLabel[name])
}
