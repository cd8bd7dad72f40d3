import type { PressableState } from '../surface/pressableState'
import type { ColorToken } from '../theme/tokenPaths'

const ELLIPSIS = '...'

export const truncate = (text: string, limit = 20) =>
  text.length <= limit ? text : text.slice(0, limit - ELLIPSIS.length) + ELLIPSIS

export function backgroundColor({ hovered, focused }: Pick<PressableState, 'hovered' | 'focused'>) {
  if (hovered) return 'fill/hover/secondary'
  return focused ? 'fill/hover/primary' : undefined
}

export function iconColor(disabled: boolean, selected: boolean): ColorToken {
  if (disabled) return 'icon/inactive/tertiary'
  return selected ? 'icon/active/primary' : 'icon/active/secondary'
}
