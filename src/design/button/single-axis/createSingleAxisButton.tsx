import type { ViewStyle } from 'react-native'
import { a11yLabel } from '../../foundation/a11yLabel'
import { DefaultSurfaceForeground } from '../../surface/DefaultSurfaceForeground'
import { joinStyles } from '../../surface/joinStyles'
import { themedStyle } from '../../theme/themedStyle'
import type { Vimble } from '../../theme/Vimble'
import { withStaticProperties } from '../../tokens/withStaticProperties'
import type { ButtonProps } from '../ButtonProps'
import { busyProps } from '../busyProps'
import { buttonStyles } from '../buttonStyles'
import { createButtonParts } from '../createButtonParts'
import { BORDER_WIDTH, DEFAULT_MIN_HEIGHT, ICON_SIZE, SMALL_MIN_HEIGHT } from '../sizes'
import type { SingleAxisBase } from './createSingleAxisBase'
import { elevation } from './createSingleAxisRules'
import type { SingleAxisType } from './typeStyles'

interface SingleAxisButtonProps<Type> extends ButtonProps {
  type?: Type
  small?: boolean
}

interface Differences {
  /** Makes the button fully round, instead of using the theme's corner radius. */
  round?: boolean
}

// Border and padding together equal one spacing step, so the border width is subtracted from the padding.
const row = themedStyle(
  ({ spacing }: Vimble, small = false): ViewStyle => ({
    flexDirection: 'row',
    gap: spacing('x1'),
    minHeight: small ? SMALL_MIN_HEIGHT : DEFAULT_MIN_HEIGHT,
    paddingHorizontal: spacing('x4', BORDER_WIDTH),
    paddingVertical: spacing(small ? 'x2' : 'x3', BORDER_WIDTH)
  })
)

/** Creates a design package's text button, a compound component with `Text` and `Icon`. */
export function createSingleAxisButton<Type extends SingleAxisType>(
  base: SingleAxisBase,
  { round = false }: Differences = {}
) {
  const { useVimble, useButton, Surface, Spinner, ButtonProvider } = base
  const defaultTestID = base.defaultTestIDs ? 'vimble-button' : undefined

  function ButtonLayout({ testID = defaultTestID, style, children, ...rest }: ButtonProps) {
    const vimble = useVimble()
    const { type, small, disabled, loading } = useButton()
    const spinnerColor = base.useButtonSpinnerColor()
    const isBusy = loading && !disabled

    return (
      <Surface.Pressable
        {...base.useButtonColors()}
        testID={testID}
        // The spinner replaces the label, so screen readers need another name for the button.
        aria-label={isBusy ? a11yLabel('loading') : undefined}
        foregroundColor={DefaultSurfaceForeground}
        elevation={state => elevation(state, type)}
        borderRadius={round ? 'full' : vimble.buttonsBorderRadius()}
        borderWidth={type === 'link' ? 0 : BORDER_WIDTH}
        disabled={disabled}
        style={joinStyles([buttonStyles.centred, row(vimble, small), loading && buttonStyles.busy], style)}
        {...rest}
        {...(isBusy && busyProps)}
      >
        {isBusy ? <Spinner testID="button-spinner" size="small" color={spinnerColor} /> : children}
      </Surface.Pressable>
    )
  }

  const ButtonElement = ({ type, small, disabled, loading, ...rest }: SingleAxisButtonProps<Type>) => (
    <ButtonProvider type={type} small={small} disabled={disabled} loading={loading}>
      <ButtonLayout {...rest} />
    </ButtonProvider>
  )

  const parts = createButtonParts(base, {
    useText() {
      const { type, small } = useButton()
      return {
        textColor: base.useButtonTextColor(),
        typography: small ? 'label/s' : 'label/m',
        isUnderline: type === 'link'
      }
    },
    useIcon: () => ({ iconColor: base.useButtonIconColor(), iconSize: ICON_SIZE })
  })
  return withStaticProperties(ButtonElement, { ...parts, displayName: 'Button' })
}
