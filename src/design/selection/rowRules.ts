import type { PressableState } from '../surface/pressableState'
import type { ColorToken } from '../theme/tokenPaths'

/** Returns the background of a row with a checkbox, radio button or switch. */
export function rowBackground({ hovered, focused }: PressableState): ColorToken | undefined {
  if (hovered) return 'fill/hover/secondary'
  return focused ? 'fill/hover/primary' : undefined
}

/** Returns the overlay of a pressed row, for touch screens, which have no hover colour. */
export const pressedOverlay = ({ pressed }: PressableState): ColorToken | undefined =>
  pressed ? 'fill/hover/secondary' : undefined

interface TextColors {
  textColor: ColorToken
  secondaryTextColor: ColorToken
}

const enabled: TextColors = { textColor: 'text/active/primary', secondaryTextColor: 'text/active/secondary' }
const disabled: TextColors = { textColor: 'text/inactive/tertiary', secondaryTextColor: 'text/inactive/tertiary' }

export const rowTextColors = (state: PressableState) => (state.disabled ? disabled : enabled)
