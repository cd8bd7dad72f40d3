import type { PressableState } from '../../surface/pressableState'
import type { ColorToken, ElevationToken } from '../../theme/tokenPaths'
import { type SingleAxisType, styleOf } from './typeStyles'

/** State of a button whose look depends only on its type. */
export interface SingleAxisButton {
  type?: SingleAxisType
  small?: boolean
  disabled?: boolean
  loading?: boolean
}

/** Returns a button's shadow. Pressed and disabled buttons have none. */
export const elevation = ({ disabled, pressed }: PressableState, type?: SingleAxisType): ElevationToken | undefined =>
  disabled || pressed ? undefined : styleOf(type).elevation

/** Creates hooks that return the colours of the surrounding button. */
export function createSingleAxisRules(useButton: () => SingleAxisButton) {
  function useButtonColors(isIconButton = false) {
    const { type, disabled, loading } = useButton()

    // The order of these checks decides which colours a disabled button keeps.
    const borderColor = (): ColorToken | undefined => {
      if (disabled) return 'border/active/secondary'
      return type === 'secondary' && isIconButton ? 'border/active/primary' : styleOf(type).border
    }
    const backgroundColor = (): ColorToken | undefined => {
      if (type === 'link') return loading ? 'fill/hover/secondaryBlack' : undefined
      if (type === 'secondary') return isIconButton ? 'fill/neutral/secondary' : undefined
      return disabled ? 'fill/inactive/primary' : styleOf(type).background
    }
    return { borderColor: borderColor(), backgroundColor: backgroundColor() }
  }

  function useButtonTextColor(): ColorToken {
    const { type, disabled } = useButton()
    return disabled ? 'text/inactive/primary' : styleOf(type).text
  }

  function useButtonIconColor(): ColorToken {
    const { type, disabled } = useButton()
    return disabled ? 'icon/inactive/primary' : styleOf(type).icon
  }

  const useButtonSpinnerColor = () => styleOf(useButton().type).spinner

  return { useButtonColors, useButtonTextColor, useButtonIconColor, useButtonSpinnerColor }
}
