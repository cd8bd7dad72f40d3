import type { GlyphName } from '../../kit/icons/IconDorvelle'

/** Media item of a floor plan, with the details shown below it. */
export interface FloorPlan {
  id: number | string
  url?: string | null
  /** URL of the medium-sized image. */
  V550?: string | null
  description?: string | null
  features?: { icon: GlyphName; text: string }[]
}
