import type { ReferenceEntry } from '../../../base/codes/ReferenceEntry'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import { isGlyph } from '../../../kit/icons/isGlyph'

/** Returns the icon with the name of the announcement's type. If there is no such icon, returns a general one. */
export function getAnnouncementIcon(types: readonly ReferenceEntry[], typeCode?: number | null): GlyphName | undefined {
  const description = types.find(({ code }) => code === typeCode)?.description
  const name = description?.toLowerCase()
  if (!name) return undefined
  return isGlyph(name) ? name : 'announcement'
}
