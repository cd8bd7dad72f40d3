import { injectViewId } from '@platform/react/injectViewId'
import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import type { TypographyToken } from '@vimble/theme/tokenPaths'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Touchable } from '../press/Touchable'

export interface TitleCaptionContentProps {
  title?: string
  titleTypography?: TypographyToken
  leftIcon?: Glyph
  onLeftIconPress?: () => void
  /** Screen reader label of the icon. Defaults to "Back". */
  leftIconLabel?: string
  rightIcon?: Glyph
  onRightIconPress?: () => void
  /** Screen reader label of the icon. Defaults to "Close". */
  rightIconLabel?: string
}

export function TitleCaptionContent({
  title,
  titleTypography = 'label/l',
  leftIcon,
  onLeftIconPress,
  leftIconLabel,
  rightIcon,
  onRightIconPress,
  rightIconLabel
}: TitleCaptionContentProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <View style={[styles.row, { paddingHorizontal: spacing('x2'), gap: spacing('x2') }]}>
      {leftIcon && (
        <Touchable
          id="navbar-left-icon"
          aria-label={leftIconLabel ?? formatMessage({ id: 'common.back' })}
          onPress={onLeftIconPress}
          style={styles.button}
        >
          <Icon icon={leftIcon} />
        </Touchable>
      )}
      <View style={[styles.title, !leftIcon && { paddingLeft: spacing('x2') }]}>
        {title ? (
          <Text {...injectViewId('navbar-title')} role="heading" typography={titleTypography} numberOfLines={1}>
            {title}
          </Text>
        ) : null}
      </View>
      {rightIcon && (
        <Touchable
          id="navbar-right-icon"
          aria-label={rightIconLabel ?? formatMessage({ id: 'common.close' })}
          onPress={onRightIconPress}
          style={styles.button}
        >
          <Icon icon={rightIcon} />
        </Touchable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 }
})
