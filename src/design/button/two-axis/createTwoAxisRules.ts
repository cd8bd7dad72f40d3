import type { ViewStyle } from 'react-native'
import type { SpinnerSize } from '../../spinner/createSpinner'
import type { PressableState } from '../../surface/pressableState'
import { themedStyle } from '../../theme/themedStyle'
import type { ColorToken, ElevationToken, SpacingToken, TypographyToken } from '../../theme/tokenPaths'
import type { Vimble } from '../../theme/Vimble'
import {
  BORDER_WIDTH,
  DEFAULT_MIN_HEIGHT,
  ICON_LARGE_SIZE,
  ICON_MEDIUM_SIZE,
  ICON_SMALL_SIZE,
  LARGE_HEIGHT,
  MEDIUM_HEIGHT,
  SMALL_HEIGHT
} from '../sizes'
import {
  type ButtonAppearance,
  type ButtonType,
  borders,
  fills,
  icons,
  spinners,
  texts,
  translucentFills
} from './appearanceColors'

export type ButtonSize = 'large' | 'medium' | 'small'

/** State of a button whose look depends on its type and its appearance. */
export interface TwoAxisButton {
  type: ButtonType
  appearance: ButtonAppearance
  size: ButtonSize
  /** Only affects the size of icon buttons. */
  small?: boolean
  disabled?: boolean
  isTertiaryV2?: boolean
}

interface Size {
  height: number
  horizontal: SpacingToken
  vertical: SpacingToken
  icon: number
  typography: TypographyToken
}

const sizes: Record<ButtonSize, Size> = {
  large: { height: LARGE_HEIGHT, horizontal: 'x6', vertical: 'x3', icon: ICON_LARGE_SIZE, typography: 'label/m' },
  medium: { height: MEDIUM_HEIGHT, horizontal: 'x5', vertical: 'x2', icon: ICON_MEDIUM_SIZE, typography: 'label/s' },
  small: { height: SMALL_HEIGHT, horizontal: 'x4', vertical: 'x2', icon: ICON_SMALL_SIZE, typography: 'caption/s' }
}

const box = themedStyle(
  ({ spacing }: Vimble, size: ButtonSize): ViewStyle => ({
    minWidth: DEFAULT_MIN_HEIGHT,
    height: sizes[size].height,
    paddingHorizontal: spacing(sizes[size].horizontal),
    paddingVertical: spacing(sizes[size].vertical)
  })
)

// Check the type at runtime: buttons with an unknown type have no background or border, but must not throw an error.
const isSecondaryOrTertiary = (type: ButtonType) => type === 'secondary' || type === 'tertiary'
const isKnown = (type: ButtonType) => type === 'primary' || isSecondaryOrTertiary(type)

/** Returns whether a button's label, icon and spinner use the colours of primary buttons or those of all others. */
const columnOf = ({ type, appearance }: TwoAxisButton) =>
  type === 'primary' || (!isSecondaryOrTertiary(type) && appearance in translucentFills) ? 'primary' : 'other'

function overlayOf({ type, appearance }: TwoAxisButton, { hovered, pressed }: PressableState): ColorToken | undefined {
  if (!isKnown(type) || (!hovered && !pressed)) return undefined
  if (appearance === 'dark') return hovered ? 'fill/transparency/secondaryWhite' : 'fill/transparency/primaryWhite'
  if (type === 'tertiary' && appearance !== 'light') return undefined
  return hovered ? 'fill/transparency/secondaryBlack' : 'fill/transparency/primaryBlack'
}

/** Creates hooks that return the colours and sizes of the surrounding button. */
export function createTwoAxisRules(useVimble: () => Vimble, useButton: () => TwoAxisButton) {
  function useButtonColors() {
    const button = useButton()
    const { type, appearance, disabled } = button

    const borderColor = (): ColorToken | undefined => {
      if (type === 'tertiary') return undefined
      return disabled ? 'border/inactive/primary' : borders[appearance]?.[type]
    }
    const backgroundColor = (): ColorToken | undefined => {
      if (type === 'primary') return fills[appearance]?.[disabled ? 'disabled' : 'enabled']
      return isSecondaryOrTertiary(type) ? translucentFills[appearance] : undefined
    }
    return {
      backgroundColor: backgroundColor(),
      borderColor: borderColor(),
      borderWidth: type === 'secondary' || (type === 'primary' && !disabled) ? BORDER_WIDTH : 0,
      foregroundColor: (state: PressableState) => overlayOf(button, state),
      isBlurView: isSecondaryOrTertiary(type) && appearance in translucentFills && !disabled
    }
  }

  /** Returns the button's shadow. Secondary, tertiary, pressed and disabled buttons have none. */
  function useElevation() {
    const { type, disabled } = useButton()
    const isRaised = !isSecondaryOrTertiary(type) && !disabled
    return {
      elevation: ({ pressed }: PressableState): ElevationToken | undefined =>
        isRaised && !pressed ? 'hard/down/small' : undefined
    }
  }

  function useButtonSize() {
    const { size } = useButton()
    const vimble = useVimble()
    return size in sizes ? { buttonSize: box(vimble, size), iconSize: sizes[size].icon } : {}
  }

  function useButtonText() {
    const button = useButton()
    return {
      textColor: button.disabled ? 'text/inactive/tertiary' : texts[button.appearance]?.[columnOf(button)],
      typography: (sizes[button.size] ?? sizes.small).typography,
      isUnderline: button.isTertiaryV2 ?? false
    }
  }

  function useButtonIconColor(): ColorToken | undefined {
    const button = useButton()
    return button.disabled ? 'icon/inactive/primary' : icons[button.appearance]?.[columnOf(button)]
  }

  function useButtonSpinner() {
    const button = useButton()
    const spinnerSize: SpinnerSize = button.size === 'large' ? 'small' : 'xsmall'
    const spinnerColor = isKnown(button.type) ? spinners[button.appearance]?.[columnOf(button)] : undefined
    return { spinnerColor, spinnerSize }
  }

  return { useButtonColors, useElevation, useButtonSize, useButtonText, useButtonIconColor, useButtonSpinner }
}
