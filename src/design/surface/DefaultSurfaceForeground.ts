import type { ColorToken } from '../theme/tokenPaths'
import type { PressableState } from './pressableState'

/** Returns the default overlay of a pressable, which is stronger while pressed than while hovered. */
export function DefaultSurfaceForeground({ disabled, pressed, hovered }: PressableState): ColorToken | undefined {
  if (disabled) return undefined
  if (pressed) return 'fill/hover/primaryBlack'
  return hovered ? 'fill/hover/secondaryBlack' : undefined
}
