import type { ReferenceEntry } from '../../../base/codes/ReferenceEntry'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import { isGlyph } from '../../../kit/icons/isGlyph'

/** The symbol is named like the type of the announcement. Types without one have that of all announcements. */
export function getAnnouncementIcon(types: readonly ReferenceEntry[], typeCode?: number | null): GlyphName | undefined {
  const description = types.find(({ code }) => code === typeCode)?.description
  const name = description?.toLowerCase()
  if (!name) return undefined
  return isGlyph(name) ? name : 'announcement'
}
