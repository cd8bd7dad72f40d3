import type { ColorToken } from '../theme/tokenPaths'
import type { PressableState } from './pressableState'

/** The standard overlay of a pressable: darker while it is held than while the pointer rests on it. */
export function DefaultSurfaceForeground({ disabled, pressed, hovered }: PressableState): ColorToken | undefined {
  if (disabled) return undefined
  if (pressed) return 'fill/hover/secondaryBlack'
  return hovered ? 'fill/hover/primaryBlack' : undefined
}
