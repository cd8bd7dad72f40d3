/*
 * Fills its parent with a picture, a localized error text and buttons to refresh or close,
 * optionally below a navigation bar. There are two separate ways out: the bar and the back button
 * go back through the navigation, while the close button calls `onPressDismiss` and leaves the
 * rest to the caller. Back presses are handled whether or not the bar is shown.
 */
import { NavigationContext } from '@react-navigation/native'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { Image } from '@vimble/packages/kelvaro/Image'
import { useContext } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useBackHandler } from '../../base/hooks/useBackHandler'
import { Cancel } from '../icons/Cancel'
import { GenericError } from '../images/emptyStates'
import { NavBar } from '../nav-bar/NavBar'

interface NewServerErrorViewProps {
  style?: StyleProp<ViewStyle>
  /**
   * The refresh button is shown even if this isn't set.
   */
  onPressTryAgain?: () => void
  /** Without a handler, there is no close button. */
  onPressDismiss?: () => void
  /** Shows a bar with a button to go back. */
  withNavBar?: boolean
}

/** Shown instead of a screen whose content couldn't be loaded. */
export function NewServerErrorView({
  style,
  onPressTryAgain,
  onPressDismiss,
  withNavBar = false
}: NewServerErrorViewProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  // Reads the context directly because `useNavigation` throws outside a navigator. Here the value
  // is just undefined then, which the optional calls below allow for, so the view also renders
  // without a navigator.
  const navigation = useContext(NavigationContext)

  // Don't handle back presses if another screen covers this one, or on the first screen, where they close the app.
  useBackHandler(() => {
    // Stored before `goBack()` runs, since focus and history may differ afterwards. On a focused
    // screen with history it is true, on a covered or first screen false, and without a navigator
    // undefined.
    const canGoBack = navigation?.isFocused() && navigation.canGoBack()
    if (canGoBack) navigation?.goBack()
    // True exactly when `goBack()` was called above, so a press that did nothing here isn't
    // reported as handled.
    return canGoBack
  })
  return (
    <>
      {withNavBar && (
        <NavBar
          type="title-caption"
          safeArea
          title=""
          leftIcon={Cancel}
          leftIconLabel={formatMessage({ id: 'common.close' })}
          onLeftIconPress={() => navigation?.goBack()}
          borderBottomWidth={1}
          elevation="soft/down/small"
        />
      )}
      <View style={[styles.content, { padding: spacing('x4'), gap: spacing('x2') }, style]}>
        <Surface borderRadius="medium" style={styles.picture}>
          <Image source={GenericError} contentFit="contain" style={StyleSheet.absoluteFill} />
        </Surface>
        <Text role="heading" typography="label/m" style={styles.text}>
          {formatMessage({ id: 'generic.server.error.title' })}
        </Text>
        <Text typography="body/xs" style={styles.text}>
          {formatMessage({ id: 'generic.server.error.desc' })}
        </Text>
        <View style={[styles.buttons, { gap: spacing('x2'), marginTop: spacing('x2') }]}>
          {onPressDismiss && (
            <Button type="secondary" onPress={onPressDismiss}>
              <Button.Text>{formatMessage({ id: 'common.close' })}</Button.Text>
            </Button>
          )}
          <Button type="primary" onPress={onPressTryAgain}>
            <Button.Text>{formatMessage({ id: 'common.refresh' })}</Button.Text>
          </Button>
        </View>
      </View>
    </>
  )
}

/**
 * `content` needs a parent with a height, which it fills to centre its parts. The picture starts
 * at 192 high but may shrink, so on a low screen it gives way before the texts and buttons do.
 * Buttons whose labels don't fit side by side wrap onto a second line.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: 192, flexShrink: 1, overflow: 'hidden' },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' }
})
