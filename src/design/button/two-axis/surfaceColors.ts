import type { PressableState } from '../../surface/pressableState'
import type { ColorToken } from '../../theme/tokenPaths'
import type { ButtonType } from './appearanceColors'

export function surfaceColor(
  { disabled, pressed, hovered }: PressableState,
  loading?: boolean
): ColorToken | undefined {
  if (disabled) return 'fill/inactive/primary'
  if (pressed) return loading ? undefined : 'fill/pressed/primary'
  return hovered ? 'fill/hover/primary' : 'fill/active/secondary'
}

export function surfaceBorderColor({ disabled, focused }: PressableState): ColorToken {
  if (disabled) return 'border/inactive/primary'
  return focused ? 'border/focus/primary' : 'border/neutral/secondary'
}

/** Returns the label colour, for buttons whose label is rendered by the screen. */
export function getTextColor(type: ButtonType, enabled: boolean): ColorToken {
  if (!enabled) return 'text/inactive/primary'
  return type === 'tertiary' ? 'text/static/secondary' : 'text/active/primary'
}
