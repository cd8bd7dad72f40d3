/*
 * Shows a card with an arrow inside an OverlayModal, whose visibility the caller controls through
 * `isVisible`. The modal never hides itself: every way of leaving it ends in one of the two
 * handlers, and the caller has to set `isVisible` to false there. Its styles come from two parts
 * of the theme: `alertModal` for backdrop, container and arrow, and `notificationAlert` for the
 * card's content.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { CLOSE_ICON_HIT_SLOP } from '../ArrowDirection'
import { Button } from '../button/Button'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { OverlayModal } from '../tooltip/OverlayModal'

interface IntroTooltipModalProps {
  isVisible: boolean
  /**
   * Also the accessible name of the modal, so without a title a screen reader gets no name from
   * here.
   */
  title?: string
  description?: string
  /** Title of the button. Without it, the button is hidden. */
  actionTitle?: string
  /**
   * Called for the button alone. `handleDismissAction` isn't called as well, so a caller that
   * wants the tooltip gone after the action has to hide it here, too.
   */
  handleActionPress?: () => void
  /** Called for the close icon, the back button, and presses outside the tooltip. Hide the tooltip here. */
  handleDismissAction?: () => void
  /**
   * Off by default. The tooltip can still be dismissed through the backdrop and the back button,
   * which don't depend on the icon.
   */
  showCloseIcon?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Merged over the theme's arrow style to line the arrow up with what it points at, such as `{
   * left: 24 }`. The arrow is a downward triangle placed after the card, so the tooltip belongs
   * above its target.
   */
  arrowPosition?: StyleProp<TextStyle>
  buttonStyle?: StyleProp<ViewStyle>
}

/** Tooltip that introduces a feature and blocks the rest of the screen. */
export function IntroTooltipModal({
  isVisible,
  title,
  description,
  actionTitle,
  handleActionPress,
  handleDismissAction,
  showCloseIcon = false,
  containerStyle,
  arrowPosition,
  buttonStyle
}: IntroTooltipModalProps) {
  // NotificationAlert draws its card with the same `notificationAlert` styles, so changing them in
  // the theme affects both components.
  const { notificationAlert, alertModal } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <OverlayModal
      visible={isVisible}
      aria-label={title}
      backdropStyle={alertModal.touchable}
      onDismissable={handleDismissAction}
      onRequestClose={handleDismissAction}
    >
      <View style={[alertModal.container, containerStyle]}>
        <View style={notificationAlert.cardBody}>
          <View style={notificationAlert.titleRow}>
            <Text type={Text.types.ParaBold1} style={notificationAlert.title}>
              {title}
            </Text>
          </View>
          {showCloseIcon && (
            <Touchable
              aria-label={formatMessage({ id: 'common.close' })}
              hitSlop={CLOSE_ICON_HIT_SLOP}
              style={notificationAlert.closeButton}
              onPress={handleDismissAction}
            >
              <IconDorvelle name={IconDorvelle.icons.Close} style={notificationAlert.closeIcon} />
            </Touchable>
          )}
          <Text type={Text.types.BodyRegular2} style={notificationAlert.description}>
            {description}
          </Text>
          {actionTitle ? (
            <Button
              id="leads-intro-tips"
              type={Button.types.Textonly}
              size={Button.sizes.Small}
              title={{ name: actionTitle, style: notificationAlert.buttonTitle }}
              style={[alertModal.buttonContainer, buttonStyle]}
              onPress={handleActionPress}
            />
          ) : null}
        </View>
        <IconDorvelle name={IconDorvelle.icons.TriangleDown} style={[alertModal.arrow, arrowPosition]} />
      </View>
    </OverlayModal>
  )
}
