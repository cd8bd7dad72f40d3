import type { ColorToken } from '../theme/tokenPaths'
import type { PressableState } from './pressableState'

/** The standard overlay of a pressable: stronger while it is held than while the pointer rests on it. */
export function DefaultSurfaceForeground({ disabled, pressed, hovered }: PressableState): ColorToken | undefined {
  if (disabled) return undefined
  if (pressed) return 'fill/hover/primaryBlack'
  return hovered ? 'fill/hover/secondaryBlack' : undefined
}
