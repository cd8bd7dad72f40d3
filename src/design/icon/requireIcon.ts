import { isValidElement, type ReactElement, type ReactNode } from 'react'
import type { GlyphProps } from './Glyph'

/** The one icon that a caller gave a part, which the part then copies in its own size and colour. */
export function requireIcon(children: ReactNode, message = 'children must be an Svg'): ReactElement<GlyphProps> {
  if (!isValidElement<GlyphProps>(children)) throw new Error(message)
  return children
}
