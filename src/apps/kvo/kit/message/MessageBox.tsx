/*
 * Stacks a header row, a description, a button and custom content in a themed box, leaving out the
 * optional parts that aren't set. Title and description each accept a string, drawn with the
 * theme's text style, or a function whose result is drawn as it is. The box has no state, so the
 * icon on the right only calls its handler through `withCloseGuard`, and the caller has to remove
 * the box.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { withCloseGuard } from '@vimble/front/closeGuard'
import type { ReactNode } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Button } from '../button/Button'
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface MessageBoxProps {
  /**
   * Set on the container and used as a prefix for its parts: "quality" gives "quality-title",
   * "quality-description" and "quality-action".
   */
  testId: string
  style?: StyleProp<ViewStyle>
  iconName?: GlyphName
  iconStyle?: StyleProp<TextStyle>
  /**
   * A function replaces the whole Text element, so `titleStyles` and the title's id don't apply to
   * its result.
   */
  title?: string | (() => ReactNode)
  titleStyles?: StyleProp<TextStyle>
  /**
   * As with the title, a function's result gets neither `descStyles` nor an id. Unlike the title,
   * a missing description renders no Text element at all.
   */
  description?: string | (() => ReactNode)
  descStyles?: StyleProp<TextStyle>
  /** Label of the button. Without it, the button is hidden. */
  actionText?: string
  /**
   * Placed before the theme's action style, so the theme wins where both set the same property.
   * The other style props come after theirs.
   */
  actionStyle?: StyleProp<ViewStyle>
  onPress?: () => void
  /**
   * Decides whether there is a control on the right at all. Without it, `rightIconAction` and
   * `rightIconLabel` have no effect.
   */
  rightIconName?: GlyphName
  rightIconStyle?: StyleProp<TextStyle>
  rightIconAction?: () => void
  /** Screen reader label of the icon. Defaults to "Close". */
  rightIconLabel?: string
  /** Renders additional content at the end of the message. */
  component?: () => ReactNode
}

/** Message with an optional button. */
export function MessageBox({
  testId,
  style,
  iconName,
  iconStyle,
  title,
  titleStyles,
  description,
  descStyles,
  actionText,
  actionStyle,
  onPress,
  rightIconName,
  rightIconStyle,
  rightIconAction,
  rightIconLabel,
  component
}: MessageBoxProps) {
  const { messageBoxStyles: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId(testId)} style={[styles.container, style]}>
      <View style={styles.row}>
        {iconName && <IconDorvelle name={iconName} style={[styles.icon, iconStyle]} />}
        {typeof title === 'function' ? (
          title()
        ) : (
          <Text id={`${testId}-title`} type={Text.types.CaptionText} style={[styles.title, titleStyles]}>
            {title}
          </Text>
        )}
        {rightIconName && (
          <Touchable
            aria-label={rightIconLabel ?? formatMessage({ id: 'common.close' })}
            hitSlop={12}
            onPress={withCloseGuard(rightIconAction)}
          >
            <IconDorvelle name={rightIconName} style={[styles.rightIcon, rightIconStyle]} />
          </Touchable>
        )}
      </View>
      {typeof description === 'function'
        ? description()
        : description && (
            <Text id={`${testId}-description`} type={Text.types.CaptionText} style={descStyles}>
              {description}
            </Text>
          )}
      {actionText ? (
        <Button
          id={`${testId}-action`}
          type={Button.types.Primary}
          size={Button.sizes.Small}
          isPrimary
          title={{ name: actionText, style: styles.actionText }}
          style={[actionStyle, styles.action]}
          onPress={onPress}
        />
      ) : null}
      {component?.()}
    </View>
  )
}
