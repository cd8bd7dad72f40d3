import { cloneElement, type ReactNode } from 'react'
import { View, type ViewProps, type ViewStyle } from 'react-native'
import { a11yLabel } from '../foundation/a11yLabel'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import { withCloseGuard } from '../front/closeGuard'
import type { Glyph, GlyphProps } from '../icon/Glyph'
import { requireIcon } from '../icon/requireIcon'
import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline } from '../icons/BubbleMessageAnnotationExclamationMarkAlertTooltipOutline'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline } from '../icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import { CrossedSmallDeleteRemoveOutline } from '../icons/CrossedSmallDeleteRemoveOutline'
import { ErrorWarningAlertOutline } from '../icons/ErrorWarningAlertOutline'
import { InfoCircleTooltipOutline } from '../icons/InfoCircleTooltipOutline'
import { DefaultSurfaceForeground } from '../surface/DefaultSurfaceForeground'
import { joinStyles } from '../surface/joinStyles'
import type { PressableSurfaceProps, SurfaceProps } from '../surface/SurfaceProps'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { iconColor, schemeOf } from './schemes'

export interface AlertProps extends SurfaceProps {
  /** Colour scheme: "light", "dark", "orange", "red", "green" or "gray". Defaults to a neutral one. */
  color?: string
}

interface AlertIconProps extends GlyphProps {
  /** An icon element to show instead of the colour scheme's default icon. */
  children?: ReactNode
}

const ICON_SIZE = 24

const icons: Record<string, Glyph> = {
  orange: BubbleMessageAnnotationExclamationMarkAlertTooltipOutline,
  red: ErrorWarningAlertOutline,
  green: CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline
}

// The border width is subtracted from the padding, so that the content has the same inset in every colour scheme.
const row = themedStyle(
  ({ spacing }: Vimble, borderWidth?: number): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: spacing('x4', borderWidth),
    gap: spacing('x2')
  })
)
const column = themedStyle(({ spacing }: Vimble): ViewStyle => ({ flex: 1, gap: spacing('x2') }))
// Enlarges the touch target of the close icon without changing the layout.
const closeButtonPadding = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ padding: spacing('x1'), margin: -spacing('x1') })
)
const hitSlop = 6

export function createAlert({ useVimble, Surface, Text }: Foundation) {
  const [AlertContextProvider, useAlert] = createFamilyContext<Pick<AlertProps, 'color'>>(
    "Component must be wrapped within Vimble's Alert"
  )
  const useAlertIconColor = () => schemeOf(useAlert().color).icon
  const useAlertTextColor = () => schemeOf(useAlert().color).text

  function AlertComponent({ color, style, ...rest }: AlertProps) {
    const { surface } = schemeOf(color)
    return (
      <AlertContextProvider color={color}>
        <Surface borderRadius="medium" {...surface} {...rest} style={[row(useVimble(), surface.borderWidth), style]} />
      </AlertContextProvider>
    )
  }

  function AlertIcon({ children, ...rest }: AlertIconProps) {
    const { color = '' } = useAlert()
    const fill = useVimble().color(useAlertIconColor())
    const iconProps = { width: ICON_SIZE, height: ICON_SIZE, fill, ...rest }
    if (children) return cloneElement(requireIcon(children), iconProps)
    const Default = icons[color] ?? InfoCircleTooltipOutline
    return <Default {...iconProps} />
  }
  AlertIcon.displayName = 'Alert.Icon'

  function AlertCloseButton({ onPress, style, ...rest }: PressableSurfaceProps) {
    const vimble = useVimble()
    const fill = vimble.color(iconColor(useAlert().color))
    return (
      <Surface.Pressable
        aria-label={a11yLabel('close')}
        foregroundColor={DefaultSurfaceForeground}
        borderRadius="full"
        hitSlop={hitSlop}
        {...rest}
        onPress={withCloseGuard(onPress)}
        style={joinStyles(closeButtonPadding(vimble), style)}
      >
        <CrossedSmallDeleteRemoveOutline width={ICON_SIZE} height={ICON_SIZE} fill={fill} />
      </Surface.Pressable>
    )
  }
  AlertCloseButton.displayName = 'Alert.CloseButton'

  const AlertLayout = ({ style, ...rest }: ViewProps) => <View {...rest} style={[column(useVimble()), style]} />

  const AlertLayoutTitle = (props: TextProps) => (
    <Text numberOfLines={2} ellipsizeMode="tail" typography="label/m" color={useAlertTextColor()} {...props} />
  )
  AlertLayoutTitle.displayName = 'Alert.Layout.Title'

  const AlertLayoutBodyText = (props: TextProps) => (
    <Text numberOfLines={2} ellipsizeMode="tail" typography="body/xs" color={useAlertTextColor()} {...props} />
  )
  AlertLayoutBodyText.displayName = 'Alert.Layout.BodyText'

  const Alert = withStaticProperties(AlertComponent, {
    Icon: AlertIcon,
    CloseButton: AlertCloseButton,
    Layout: withStaticProperties(AlertLayout, { Title: AlertLayoutTitle, BodyText: AlertLayoutBodyText }),
    displayName: 'Alert'
  })
  return { Alert, useAlertIconColor, useAlertTextColor }
}
