import { a11yLabel } from '@vimble/foundation/a11yLabel'
import type { Glyph } from '@vimble/icon/Glyph'
import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { RoundIconButton } from './RoundIconButton'

type SideButton = Omit<ComponentProps<typeof RoundIconButton>, 'theme'>

export interface NavHeaderProps {
  theme?: 'light' | 'dark'
  title: string
  /** Defaults to going back. */
  onClose?: () => void
  titlePosition?: 'left' | 'right'
  icon?: Glyph
  /** Shown only if `titlePosition` is "left". */
  sideButton?: SideButton
  backButtonTestID?: string
  closeButtonTestID?: string
}

/** Header of every edit screen. */
export function NavHeader({
  theme = 'light',
  title,
  onClose,
  titlePosition = 'right',
  icon = CrossedLargeCloseOutline,
  sideButton,
  backButtonTestID = 'nav-header-back-button',
  closeButtonTestID = 'nav-header-close-button'
}: NavHeaderProps) {
  const { spacing } = useVimble()
  const navigation = useAgentsNavigation()
  const isLight = theme === 'light'
  const isBack = titlePosition === 'left'

  const button = (props: SideButton) => <RoundIconButton theme={theme} {...props} />
  const close = button({
    icon,
    onPress: onClose ?? (() => navigation.goBack()),
    label: a11yLabel(isBack ? 'back' : 'close'),
    testID: isBack ? backButtonTestID : closeButtonTestID
  })

  return (
    <Surface
      backgroundColor={isLight ? 'fill/static/primary' : 'fill/static/secondary'}
      borderColor={isLight ? 'border/active/secondary' : 'border/static/secondary'}
      borderBottomWidth={1}
      style={{ paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') }}
    >
      <View style={[styles.row, { gap: spacing('x4') }]}>
        {isBack && close}
        <Text
          testID="nav-header-title"
          role="heading"
          typography="label/l"
          color={isLight ? 'text/static/secondary' : 'text/static/primary'}
          numberOfLines={2}
          ellipsizeMode="tail"
          style={styles.title}
        >
          {title}
        </Text>
        {isBack ? sideButton && button({ testID: 'nav-header-side-button', ...sideButton }) : close}
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1, textAlign: 'left' }
})
