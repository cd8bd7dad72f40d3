import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { useKeyboardHeight } from '@platform/input/useKeyboardHeight'
import { Surface, useVimble } from '@vimble/packages/agent-profile'
import { memo, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NavHeader, type NavHeaderProps } from './NavHeader'
import { type FooterItem, StickyFooter } from './StickyFooter'

interface EditScreenWrapperProps {
  header: Omit<NavHeaderProps, 'theme'>
  footer?: readonly FooterItem[]
  theme?: 'light' | 'dark'
  itemDirection?: 'row' | 'column'
  isContentScrollable?: boolean
  /** Style of the content. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Layout of every edit screen, with a header and a footer that stays above the keyboard. */
export const EditScreenWrapper = memo(function EditScreenWrapper({
  header,
  footer,
  theme = 'light',
  itemDirection = 'row',
  isContentScrollable = true,
  style,
  children
}: EditScreenWrapperProps) {
  const { spacing } = useVimble()
  // Subtract the safe area at the bottom, because the navigator already leaves it free.
  const keyboardOverlap = Math.max(0, useKeyboardHeight() - useSafeAreaInsets().bottom)
  const padding = { padding: spacing('x4') }
  return (
    <Surface
      backgroundColor={theme === 'light' ? 'fill/static/primary' : 'fill/static/secondary'}
      style={[styles.fill, { paddingBottom: keyboardOverlap }]}
    >
      <NavHeader {...header} theme={theme} />
      {isContentScrollable ? (
        <KeyboardScrollView
          keyboardShouldPersistTaps="handled"
          alwaysBounceVertical={false}
          style={styles.fill}
          contentContainerStyle={[padding, style]}
        >
          {children}
        </KeyboardScrollView>
      ) : (
        <View style={[styles.fill, padding, style]}>{children}</View>
      )}
      <StickyFooter items={footer} itemsDirection={itemDirection} theme={theme} />
    </Surface>
  )
})

const styles = StyleSheet.create({ fill: { flex: 1 } })
