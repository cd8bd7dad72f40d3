import { injectViewId } from '@platform/react/injectViewId'
import { withCloseGuard } from '@vimble/front/closeGuard'
import { useSnackbarPosition } from '@vimble/front/useSnackbarPosition'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useMemo } from 'react'
import { Animated, Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NOOP } from '../base/constants/common'
import { useFadeIn } from '../base/hooks/useFadeIn'
import { Touchable } from './press/Touchable'
import { Text } from './text/Text'
import { useTheme } from './theme'

interface SnackbarProps {
  id?: string
  visible?: boolean
  /** Text, or a function that is called on every render and returns the message. */
  message?: string | (() => ReactNode)
  /** Label of the action. Without it, the snackbar has no action. */
  actionText?: string
  /** Called when the agent presses the action or anywhere else on the snackbar. */
  onActionPress?: () => void
  /** Keeps the snackbar open until it is pressed. Other messages appear above it. */
  isNotice?: boolean
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
}

const margin = 8
const outOfSight: ViewStyle = { position: 'absolute', bottom: -50, opacity: 0, pointerEvents: 'none' }

export const Snackbar = observer(function Snackbar({
  id,
  visible = false,
  message,
  actionText,
  onActionPress = NOOP,
  isNotice,
  style,
  contentStyle
}: SnackbarProps) {
  const { snackbar } = useTheme()
  const { bottom: inset } = useSafeAreaInsets()
  const content = typeof message === 'function' ? message() : message
  const { bottom, measure } = useSnackbarPosition({
    isShown: visible,
    usual: inset || margin,
    isNotice,
    texts: [content]
  })
  const progress = useFadeIn(visible)
  const press = withCloseGuard(onActionPress)
  const containerStyle = useMemo(() => {
    if (!visible) return outOfSight
    const rise = { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [24, 0] }) }
    return [snackbar.container, style, { bottom }, { opacity: progress, transform: [rise] }]
  }, [visible, snackbar.container, bottom, style, progress])
  return (
    <Animated.View
      {...injectViewId(id)}
      aria-live="polite"
      aria-hidden={!visible}
      style={containerStyle}
      onLayout={measure}
    >
      <Pressable tabIndex={-1} style={[snackbar.content, contentStyle]} onPress={press}>
        <Text id="snackbar-message" type={Text.types.ParaRegular1} style={snackbar.message}>
          {content}
        </Text>
        {actionText ? (
          <Touchable id={id && `${id}-button`} onPress={press}>
            <Text type={Text.types.ParaRegular1} style={snackbar.actionText}>
              {actionText}
            </Text>
          </Touchable>
        ) : null}
      </Pressable>
    </Animated.View>
  )
})
