import { closes } from '@vimble/front/closing'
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
  /** What stands between `<b>` and `</b>` is bold. */
  description?: string
  isNewTagDisplayed?: boolean
  /** Floats over the screen. */
  isAbsolute?: boolean
  containerStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>
  onClosePress?: () => void
  onLayout?: (event: LayoutChangeEvent) => void
  /** No button is shown without it. */
  buttonTitle?: string
  onPress?: () => void
  arrowDirection?: ArrowDirection
  /** Places the pointer that looks down. */
  arrowPosition?: StyleProp<TextStyle>
  /** Places the one that looks up. */
  upArrowStyle?: StyleProp<ViewStyle>
}

/** A card with a pointer that introduces something on the screen. */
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
  const { notificationAlert: look } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <Animated.View style={[isAbsolute && look.absolute, look.container, containerStyle]} onLayout={onLayout}>
      {arrowDirection === ArrowDirection.Up && (
        <View style={[look.upArrow, upArrowStyle]}>
          <ArrowTriangleTopFill fill={Colors.purpleDark} width={35} height={30} />
        </View>
      )}
      {/* Keeps the presses on it from what it covers. */}
      <Pressable accessible={false} tabIndex={-1} style={look.cardBody}>
        <Touchable
          aria-label={formatMessage({ id: 'common.close' })}
          hitSlop={CLOSE_ICON_HIT_SLOP}
          style={look.closeButton}
          onPress={closes(onClosePress)}
        >
          <IconDorvelle name={IconDorvelle.icons.Close} style={look.closeIcon} />
        </Touchable>
        <View style={look.titleRow}>
          <Text type={Text.types.TextFontPoppinsBold} style={look.title}>
            {title}
          </Text>
          {isNewTagDisplayed && (
            <View style={look.newTag}>
              <Text type={Text.types.CaptionTiny} style={look.newTagText}>
                {formatMessage({ id: 'common.new' })}
              </Text>
            </View>
          )}
        </View>
        <Text
          type={Text.types.BodyRegular3}
          style={look.description}
          isParsedText
          parsedTextProps={{ parse: [boldPassages(look.bold, removeTags)] }}
        >
          {description}
        </Text>
        {buttonTitle ? (
          <Touchable hitSlop={8} style={look.buttonContainer} onPress={onPress}>
            <Text type={Text.types.BodyRegular2} style={look.buttonTitle}>
              {buttonTitle}
            </Text>
          </Touchable>
        ) : null}
      </Pressable>
      {arrowDirection === ArrowDirection.Down && (
        <IconDorvelle name={IconDorvelle.icons.TriangleDown} style={[look.downArrow, arrowPosition]} />
      )}
    </Animated.View>
  )
}
