import type { ReferenceEntry } from '../../../base/codes/ReferenceEntry'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import { isGlyph } from '../../../kit/icons/isGlyph'

/** Returns the icon named after the announcement's type, or a general one if there is none. */
export function getAnnouncementIcon(types: readonly ReferenceEntry[], typeCode?: number | null): GlyphName | undefined {
  const description = types.find(({ code }) => code === typeCode)?.description
  const name = description?.toLowerCase()
  if (!name) return undefined
  return isGlyph(name) ? name : 'announcement'
}
