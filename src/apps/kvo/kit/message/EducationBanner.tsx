/*
 * Lays out a row with an optional icon, a column of title, body and at most one action, and a
 * close icon at the end. The banner keeps no state: closing only calls the handler that the caller
 * passed, wrapped by `withCloseGuard`, so the caller has to stop rendering the banner. Other view
 * props go to the outer Surface, and the caller's `style` is merged last so that it can override
 * the row's own layout.
 */
import { withCloseGuard } from '@vimble/front/closeGuard'
import type { Glyph } from '@vimble/icon/Glyph'
import { CrossedSmallDeleteRemoveOutline } from '@vimble/icons/CrossedSmallDeleteRemoveOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { HitArea } from '@vimble/surface/HitArea'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { Pressable, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'

interface EducationBannerProps extends ViewProps {
  title: string
  body: string
  /** Label of the action. Without it, the banner has no action. */
  actionText?: string
  /**
   * Picks between an underlined text and a small button, and defaults to the text. It has no
   * effect without `actionText`.
   */
  actionType?: 'link' | 'button'
  onActionPress?: () => void
  /**
   * The close icon is rendered whether or not this is set.
   */
  onClosePress?: () => void
  icon?: Glyph
  titleTrailingIcon?: Glyph
  /**
   * Defaults to 1, so a longer body is cut after its first line unless the caller raises this.
   */
  numberOfLinesBody?: number
}

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ flexDirection: 'row', gap: spacing('x2'), padding: spacing('x4') })
)
/**
 * `flex: 1` gives the column the width that the icons leave over, which keeps the close icon at
 * the far end even if the texts are short.
 */
const column = themedStyle(({ spacing }: Vimble): ViewStyle => ({ flex: 1, gap: spacing('x1') }))

/**
 * Used for both the `hitSlop` of the close control and its HitArea, so that the two stay equal. It
 * counts on each side: the icon is 24 wide, so the touch area is 24 + 24 + 24 = 72 wide.
 */
const SLOP = 24

/** Banner that explains a feature until the agent closes it. */
export function EducationBanner({
  title,
  body,
  actionText,
  actionType = 'link',
  onActionPress,
  onClosePress,
  icon,
  titleTrailingIcon,
  numberOfLinesBody = 1,
  style,
  ...rest
}: EducationBannerProps) {
  const vimble = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <Surface
      backgroundColor="fill/neutral/quaternary"
      borderRadius="medium"
      {...rest}
      style={[row(vimble), styles.banner, style]}
    >
      {icon && <Icon icon={icon} color="icon/active/tertiary" width={24} height={24} testID="education-banner-icon" />}
      <View style={column(vimble)}>
        <View style={styles.title}>
          <Text typography="label/m" color="text/active/tertiary" numberOfLines={1} style={styles.words}>
            {title}
          </Text>
          {titleTrailingIcon && <Icon icon={titleTrailingIcon} color="icon/active/tertiary" width={14} height={14} />}
        </View>
        <Text typography="body/xs" color="text/active/tertiary" numberOfLines={numberOfLinesBody}>
          {body}
        </Text>
        {actionText && actionType === 'link' && (
          <Pressable role="link" hitSlop={8} style={styles.action} onPress={onActionPress}>
            <HitArea slop={8} />
            <Text typography="body/xs" color="text/active/tertiary" numberOfLines={1} style={styles.link}>
              {actionText}
            </Text>
          </Pressable>
        )}
        {actionText && actionType === 'button' && (
          <Button type="light" small style={styles.action} onPress={onActionPress}>
            <Button.Text>{actionText}</Button.Text>
          </Button>
        )}
      </View>
      <Pressable
        role="button"
        aria-label={formatMessage({ id: 'common.close' })}
        hitSlop={SLOP}
        onPress={withCloseGuard(onClosePress)}
      >
        <HitArea slop={SLOP} />
        <Icon icon={CrossedSmallDeleteRemoveOutline} color="icon/active/tertiary" width={24} height={24} />
      </Pressable>
    </Surface>
  )
}

/**
 * `words` lets a long title shrink, because otherwise it would push the trailing icon out of the
 * row. `action` keeps the link or button as wide as its label instead of stretching it across the
 * column.
 */
const styles = StyleSheet.create({
  // Don't clip the touch area of the close icon, which is larger than the icon.
  banner: { overflow: 'visible' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flexShrink: 1 },
  action: { alignSelf: 'flex-start' },
  link: { textDecorationLine: 'underline' }
})
