import { injectViewId } from '@platform/react/injectViewId'
import { inlineButtonProps } from '@vimble/foundation/inlineButtonProps'
import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import type { ColorToken, TypographyToken } from '@vimble/theme/tokenPaths'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { NavBarHeight } from './NavBarHeight'

export interface TitleImageContentProps {
  title?: string
  titleTypography?: TypographyToken
  textColor?: ColorToken
  body?: string
  /** Label of the link after the body. */
  link?: string
  onLinkPress?: () => void
  leftIcon?: Glyph
  onLeftIconPress?: () => void
  /** Screen reader label of the icon. Defaults to "Back". */
  leftIconLabel?: string
  image?: ReactElement
}

export function TitleImageContent({
  title,
  titleTypography = 'label/l',
  textColor,
  body,
  link,
  onLinkPress,
  leftIcon,
  onLeftIconPress,
  leftIconLabel,
  image
}: TitleImageContentProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <View style={[styles.content, { paddingHorizontal: spacing('x4') }]}>
      {leftIcon && (
        <Button
          {...injectViewId('navbar-button')}
          small
          aria-label={leftIconLabel ?? formatMessage({ id: 'common.back' })}
          onPress={onLeftIconPress}
          style={[styles.button, { marginBottom: spacing('x5') }]}
        >
          <Icon icon={leftIcon} color="icon/static/primary" />
        </Button>
      )}
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text
            {...injectViewId('navbar-title')}
            role="heading"
            typography={titleTypography}
            color={textColor}
            numberOfLines={1}
          >
            {title}
          </Text>
          <Text typography="body/xs" color={textColor} style={{ marginTop: spacing('x2') }}>
            {body ? (
              <Text {...injectViewId('navbar-body')} typography="body/xs" color={textColor}>
                {body}
              </Text>
            ) : null}
            {body && link ? ' ' : null}
            {link ? (
              <Text
                {...injectViewId('navbar-link')}
                {...inlineButtonProps}
                typography="body/xs"
                color={textColor}
                underline
                onPress={onLinkPress}
              >
                {link}
              </Text>
            ) : null}
          </Text>
        </View>
        {image}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { height: NavBarHeight.Large, justifyContent: 'center' },
  button: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 }
})
