import { Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import { type ReactNode, useContext, useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

interface ToastProps {
  message: string
  icon: ReactNode
  visible: boolean
  /** Called once the toast has disappeared. */
  onDismiss: () => void
  /** In ms. */
  duration?: number
}

const moving = { duration: 300, useNativeDriver: true }

/** Shows a confirmation for a moment. */
export function Toast({ message, icon, visible, onDismiss, duration = 3000 }: ToastProps) {
  const { spacing } = useVimble()
  const insets = useContext(SafeAreaInsetsContext)
  const [progress] = useState(() => new Animated.Value(0))

  useEffect(() => {
    if (!visible) return
    progress.setValue(0)
    Animated.timing(progress, { ...moving, toValue: 1 }).start()
    const timer = setTimeout(() => {
      Animated.timing(progress, { ...moving, toValue: 0 }).start(({ finished }) => finished && onDismiss())
    }, duration)
    return () => {
      clearTimeout(timer)
      progress.stopAnimation()
    }
  }, [visible, duration, onDismiss, progress])

  if (!visible) return null
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [50, 0] })
  return (
    <Animated.View
      role="status"
      style={[styles.place, { bottom: (insets?.bottom ?? 0) + 16, opacity: progress, transform: [{ translateY }] }]}
    >
      <Surface
        backgroundColor="fill/active/tertiary"
        borderRadius="medium"
        style={[styles.box, { gap: spacing('x2') }]}
      >
        {icon}
        <Text typography="body/s" color="text/static/primary" style={styles.text}>
          {message}
        </Text>
      </Surface>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, zIndex: 9999 },
  box: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  text: { flexShrink: 1 }
})
