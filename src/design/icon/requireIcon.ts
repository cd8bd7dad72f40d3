import { isValidElement, type ReactElement, type ReactNode } from 'react'
import type { GlyphProps } from './Glyph'

/**
 * Returns the icon element that a component got as its child, or throws. The component clones the icon in its own size
 * and colour.
 */
export function requireIcon(children: ReactNode, message = 'children must be an Svg'): ReactElement<GlyphProps> {
  if (!isValidElement<GlyphProps>(children)) throw new Error(message)
  return children
}
