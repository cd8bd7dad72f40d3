import type { Glyph } from '../icon/Glyph'

export type SegmentKey = string | number

export interface SegmentItem {
  eventKey: SegmentKey
  label?: string
  icon?: Glyph
  disabled?: boolean
}

/** Compares keys as strings, because screens get them as strings and may pass them back. */
export const isSameKey = (one: SegmentKey, other?: SegmentKey) => other !== undefined && String(one) === String(other)

/** Returns the indicator's position on a track whose padding and gaps are one `step` each. */
export function placeIndicator(items: SegmentItem[], key: SegmentKey | undefined, width: number, step: number) {
  const position = items.findIndex(({ eventKey }) => isSameKey(eventKey, key))
  if (!items[position]?.eventKey || width <= 0) return undefined
  const itemWidth = (width - (items.length + 1) * step) / items.length
  return { offset: step + position * (itemWidth + step), width: itemWidth }
}
