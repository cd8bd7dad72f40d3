import type { GlyphName } from '../../kit/icons/IconDorvelle'

/** The media record of a floor plan, with what is told below it. */
export interface FloorPlan {
  id: number | string
  url?: string | null
  /** The address of its middle size. */
  V550?: string | null
  description?: string | null
  features?: { icon: GlyphName; text: string }[]
}
