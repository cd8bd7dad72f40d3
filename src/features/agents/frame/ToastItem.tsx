import { useEffectEvent } from '@platform/react/useEffectEvent'
import { Alert } from '@vimble/packages/agent-profile/Alert'
import { useSetAtom } from 'jotai'
import { useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet } from 'react-native'
import { removeToastAtom, type ToastRecord } from './toastAtoms'

interface ToastItemProps {
  toast: ToastRecord
  /** Closes the toast immediately when it becomes true. */
  shouldDismiss: boolean
  /** Called after the toast has closed. Defaults to removing it. */
  onDismissComplete?: () => void
}

const useNativeDriver = Platform.OS !== 'web'
const hiddenOffset = 100

export function ToastItem({ toast, shouldDismiss, onDismissComplete }: ToastItemProps) {
  const { id, type, title, message, duration, autoDismiss = true } = toast
  const remove = useSetAtom(removeToastAtom)
  const [offset] = useState(() => new Animated.Value(hiddenOffset))
  const [opacity] = useState(() => new Animated.Value(0))

  useEffect(() => {
    Animated.parallel([
      Animated.spring(offset, { toValue: 0, tension: 65, friction: 10, useNativeDriver }),
      Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver })
    ]).start()
  }, [offset, opacity])

  const finishDismissal = useEffectEvent(() => (onDismissComplete ? onDismissComplete() : remove(id)))
  const dismiss = useEffectEvent(() =>
    Animated.parallel([
      Animated.timing(offset, { toValue: hiddenOffset, duration: 200, useNativeDriver }),
      Animated.timing(opacity, { toValue: 0, duration: 200, useNativeDriver })
    ]).start(({ finished }) => finished && finishDismissal())
  )

  // biome-ignore lint/correctness/useExhaustiveDependencies: the timer restarts for each toast
  useEffect(() => {
    if (!autoDismiss || duration <= 0) return
    const timer = setTimeout(() => dismiss(), duration)
    return () => clearTimeout(timer)
  }, [id, duration, autoDismiss])

  useEffect(() => {
    if (shouldDismiss) dismiss()
  }, [shouldDismiss])

  return (
    <Animated.View style={{ opacity, transform: [{ translateY: offset }] }}>
      <Alert color={type} role="status" testID="toast" style={styles.row}>
        <Alert.Icon style={styles.icon} />
        <Alert.Layout style={styles.texts}>
          <Alert.Layout.Title numberOfLines={4}>{title}</Alert.Layout.Title>
          {message ? <Alert.Layout.BodyText numberOfLines={6}>{message}</Alert.Layout.BodyText> : null}
        </Alert.Layout>
        {!autoDismiss && <Alert.CloseButton onPress={() => dismiss()} />}
      </Alert>
    </Animated.View>
  )
}

const styles = StyleSheet.create({ row: { gap: 12 }, icon: { marginTop: 2 }, texts: { gap: 4 } })
