import type { PressableState } from '../surface/pressableState'
import type { ColorToken } from '../theme/tokenPaths'

export function surfaceColor({ disabled }: Pick<PressableState, 'disabled'>, active?: boolean): ColorToken {
  if (disabled) return 'fill/inactive/primary'
  return active ? 'fill/neutral/quaternary' : 'fill/neutral/secondary'
}

export function borderColor({ disabled }: Pick<PressableState, 'disabled'>, active?: boolean): ColorToken {
  if (disabled) return 'border/inactive/primary'
  return active ? 'border/active/tertiary' : 'border/active/primary'
}

export function textColor(disabled?: boolean, active?: boolean): ColorToken {
  if (disabled) return 'text/inactive/tertiary'
  return active ? 'text/active/tertiary' : 'text/active/primary'
}
