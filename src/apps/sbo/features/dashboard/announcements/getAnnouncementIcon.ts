import type { ReferenceEntry } from '../../../base/codes/ReferenceEntry'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import { isGlyph } from '../../../kit/icons/isGlyph'

const general = ['General', 'Update']

/** The symbol is named like the type of the announcement. Nothing for a type without one. */
export function getAnnouncementIcon(types: readonly ReferenceEntry[], typeCode?: number | null): GlyphName | undefined {
  const description = types.find(({ code }) => code === typeCode)?.description
  const name = description && general.includes(description) ? 'announcement' : description?.toLowerCase()
  return name && isGlyph(name) ? name : undefined
}
