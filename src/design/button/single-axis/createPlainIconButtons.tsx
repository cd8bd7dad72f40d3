import { DefaultSurfaceForeground } from '../../surface/DefaultSurfaceForeground'
import { joinStyles } from '../../surface/joinStyles'
import type { PressableState } from '../../surface/pressableState'
import type { IconOnlyButtonProps } from '../ButtonProps'
import { busyProps } from '../busyProps'
import { buttonStyles } from '../buttonStyles'
import { BORDER_WIDTH } from '../sizes'
import type { SingleAxisBase } from './createSingleAxisBase'

const raised = ({ pressed }: PressableState) => (pressed ? undefined : 'hard/down/small')

/** Creates icon buttons for design packages whose icon buttons have no `type`. */
export function createPlainIconButtons({ Surface, IconContent }: SingleAxisBase) {
  function IconBasedButton({ disabled, loading, style, children, ...rest }: IconOnlyButtonProps) {
    const isBusy = loading && !disabled
    return (
      <Surface.Pressable
        borderRadius="full"
        foregroundColor={DefaultSurfaceForeground}
        disabled={disabled}
        style={joinStyles(style, [buttonStyles.centred, isBusy && buttonStyles.busy])}
        {...rest}
        {...(isBusy && busyProps)}
      >
        <IconContent isBusy={isBusy} iconColor={disabled ? 'icon/inactive/primary' : 'icon/active/primary'}>
          {children}
        </IconContent>
      </Surface.Pressable>
    )
  }

  const IconButton = ({ small, style, ...rest }: IconOnlyButtonProps) => (
    <IconBasedButton
      {...rest}
      style={joinStyles(small ? buttonStyles.smallIconButton : buttonStyles.iconButton, style)}
    />
  )
  IconButton.displayName = 'IconButton'

  const RoundButton = ({ small, style, ...rest }: IconOnlyButtonProps) => (
    <IconBasedButton
      backgroundColor={rest.disabled ? 'fill/inactive/primary' : 'fill/neutral/secondary'}
      borderColor={rest.disabled ? 'border/active/secondary' : 'border/active/primary'}
      borderWidth={rest.disabled ? 0 : BORDER_WIDTH}
      elevation={rest.disabled ? undefined : raised}
      {...rest}
      style={joinStyles(small ? buttonStyles.smallRoundButton : buttonStyles.roundButton, style)}
    />
  )
  RoundButton.displayName = 'RoundButton'

  return { IconButton, RoundButton }
}
