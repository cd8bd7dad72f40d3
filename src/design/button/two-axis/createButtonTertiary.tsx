import type { ViewStyle } from 'react-native'
import type { Foundation } from '../../foundation/createFoundation'
import { joinStyles } from '../../surface/joinStyles'
import { themedStyle } from '../../theme/themedStyle'
import type { Vimble } from '../../theme/Vimble'
import type { ButtonProps } from '../ButtonProps'
import { busyProps } from '../busyProps'
import { buttonStyles } from '../buttonStyles'
import { BORDER_WIDTH, DEFAULT_MIN_HEIGHT, SMALL_MIN_HEIGHT } from '../sizes'
import type { ButtonSize } from './createTwoAxisRules'
import { surfaceBorderColor, surfaceColor } from './surfaceColors'

interface ButtonTertiaryProps extends ButtonProps {
  size?: ButtonSize
}

const row = themedStyle(
  ({ spacing }: Vimble, size: ButtonSize): ViewStyle => ({
    flexDirection: 'row',
    minWidth: 120,
    minHeight: size === 'small' ? SMALL_MIN_HEIGHT : DEFAULT_MIN_HEIGHT,
    paddingHorizontal: spacing('x4')
  })
)

/** Creates a neutral button with a background. It shows its children even while loading. */
export function createButtonTertiary({ useVimble, Surface }: Foundation) {
  function ButtonTertiary({ size = 'large', disabled, loading, style, ...rest }: ButtonTertiaryProps) {
    const vimble = useVimble()
    return (
      <Surface.Pressable
        backgroundColor={state => surfaceColor(state, loading)}
        borderColor={surfaceBorderColor}
        borderRadius={vimble.buttonsBorderRadius()}
        borderWidth={disabled ? 0 : BORDER_WIDTH}
        elevation={disabled ? undefined : 'soft/down/small'}
        disabled={disabled}
        style={joinStyles([buttonStyles.centred, row(vimble, size)], style)}
        {...rest}
        {...(loading && busyProps)}
      />
    )
  }
  ButtonTertiary.displayName = 'ButtonTertiary'
  return ButtonTertiary
}
