/*
 * Draws a card with a close icon, a title, a description and an optional button, plus an arrow on
 * its upper or lower side. The card has no state: the close icon and the button only call their
 * handlers, so the parent has to remove the card. The description goes through the parsed text
 * with `boldPassages`, which handles the bold tags. The layout event of the outer view is passed
 * on, which is how IntroTooltipView learns the card's height.
 */
import { withCloseGuard } from '@vimble/front/closeGuard'
import { ArrowTriangleTopFill } from '@vimble/icons/ArrowTriangleTopFill'
import {
  Animated,
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle
} from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { removeTags } from '../../base/formats/strings'
import { ArrowDirection, CLOSE_ICON_HIT_SLOP } from '../ArrowDirection'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { boldPassages } from '../text/passages'
import { Text } from '../text/Text'
import { Colors, useTheme } from '../theme'

interface NotificationAlertProps {
  title?: string
  /** Text between `<b>` and `</b>` is bold. */
  description?: string
  /**
   * Shows the localized "new" tag beside the title unless set to false.
   */
  isNewTagDisplayed?: boolean
  /** Makes the card float over the screen. */
  isAbsolute?: boolean
  /**
   * May hold animated values because the outer element is an Animated.View. It is merged last and
   * so overrides the theme's position, which IntroTooltipView relies on for its style before the
   * first layout.
   */
  containerStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>
  /**
   * The close icon is shown even if this isn't set.
   */
  onClosePress?: () => void
  onLayout?: (event: LayoutChangeEvent) => void
  /** Title of the button. Without it, the button is hidden. */
  buttonTitle?: string
  onPress?: () => void
  /**
   * Defaults to Down. The up arrow is rendered before the card's body and the down arrow after it,
   * so each sits on the side it points to.
   */
  arrowDirection?: ArrowDirection
  /** Positions the arrow that points down. */
  arrowPosition?: StyleProp<TextStyle>
  /**
   * Applies to the up arrow only, just as `arrowPosition` applies to the down arrow only. The one
   * that doesn't fit `arrowDirection` is ignored.
   */
  upArrowStyle?: StyleProp<ViewStyle>
}

/** Card that introduces a feature, with an arrow that points at it. */
export function NotificationAlert({
  title,
  description,
  isNewTagDisplayed = true,
  isAbsolute = true,
  containerStyle,
  onClosePress,
  onLayout,
  buttonTitle,
  onPress,
  arrowDirection = ArrowDirection.Down,
  arrowPosition,
  upArrowStyle
}: NotificationAlertProps) {
  const { notificationAlert: styles } = useTheme()
  const { formatMessage } = useLocalize()
  // With `isAbsolute` false, the first entry of the style array is false, which React Native
  // skips, so the card stays in the normal flow. The Pressable around the content sets
  // `accessible={false}` because it would otherwise be grouped into a single element for screen
  // readers, hiding the close icon and the button inside it.
  return (
    <Animated.View style={[isAbsolute && styles.absolute, styles.container, containerStyle]} onLayout={onLayout}>
      {arrowDirection === ArrowDirection.Up && (
        <View style={[styles.upArrow, upArrowStyle]}>
          <ArrowTriangleTopFill fill={Colors.purpleDark} width={35} height={30} />
        </View>
      )}
      {/* Keep presses on the card from reaching the content below. */}
      <Pressable accessible={false} tabIndex={-1} style={styles.cardBody}>
        <Touchable
          aria-label={formatMessage({ id: 'common.close' })}
          hitSlop={CLOSE_ICON_HIT_SLOP}
          style={styles.closeButton}
          onPress={withCloseGuard(onClosePress)}
        >
          <IconDorvelle name={IconDorvelle.icons.Close} style={styles.closeIcon} />
        </Touchable>
        <View style={styles.titleRow}>
          <Text type={Text.types.TextFontPoppinsBold} style={styles.title}>
            {title}
          </Text>
          {isNewTagDisplayed && (
            <View style={styles.newTag}>
              <Text type={Text.types.CaptionTiny} style={styles.newTagText}>
                {formatMessage({ id: 'common.new' })}
              </Text>
            </View>
          )}
        </View>
        <Text
          type={Text.types.BodyRegular3}
          style={styles.description}
          isParsedText
          parsedTextProps={{ parse: [boldPassages(styles.bold, removeTags)] }}
        >
          {description}
        </Text>
        {buttonTitle ? (
          <Touchable hitSlop={8} style={styles.buttonContainer} onPress={onPress}>
            <Text type={Text.types.BodyRegular2} style={styles.buttonTitle}>
              {buttonTitle}
            </Text>
          </Touchable>
        ) : null}
      </Pressable>
      {arrowDirection === ArrowDirection.Down && (
        <IconDorvelle name={IconDorvelle.icons.TriangleDown} style={[styles.downArrow, arrowPosition]} />
      )}
    </Animated.View>
  )
}
