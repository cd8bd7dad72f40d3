import type { Glyph } from '../icon/Glyph'

export type SegmentKey = string | number

export interface SegmentItem {
  eventKey: SegmentKey
  label?: string
  icon?: Glyph
  disabled?: boolean
}

/** Screens are told the key as text, and may give it back as it came. */
export const isSameKey = (one: SegmentKey, other?: SegmentKey) => other !== undefined && String(one) === String(other)

/** Where the indicator stands on a track of this width, whose padding and gaps are one `step`. */
export function placeIndicator(items: SegmentItem[], key: SegmentKey | undefined, width: number, step: number) {
  const position = items.findIndex(({ eventKey }) => isSameKey(eventKey, key))
  if (!items[position]?.eventKey || width <= 0) return undefined
  const itemWidth = (width - (items.length + 1) * step) / items.length
  return { offset: step + position * (itemWidth + step), width: itemWidth }
}
