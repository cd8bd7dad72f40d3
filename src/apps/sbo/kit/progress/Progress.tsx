import { useEffectEvent } from '@platform/react/useEffectEvent'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { webProps } from '@vimble/foundation/webProps'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { type ReactNode, useEffect, useId } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors } from '../styles/Colors'
import { Dots } from './Dots'

interface ProgressProps {
  style?: StyleProp<ViewStyle>
  /** Whether to show the dots. Defaults to true. */
  indicator?: boolean
  indicatorSize?: number
  indicatorColor?: string
  icon?: ReactNode
  text?: ReactNode
  /** Called once, two seconds after the first render. */
  onAnimationFinished?: () => void
}

interface ProgressDialogProps extends ProgressProps {
  visible: boolean
  transparent?: boolean
}

const animationDuration = 2000

function ProgressView({
  style,
  indicator = true,
  indicatorSize = 10,
  indicatorColor = Colors.tintColor,
  icon,
  text,
  onAnimationFinished
}: ProgressProps) {
  const finish = useEffectEvent(() => onAnimationFinished?.())
  useEffect(() => {
    const timer = setTimeout(finish, animationDuration)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={[styles.column, style]}>
      {indicator ? (
        <View accessible role="progressbar" aria-label={a11yLabel('loading')}>
          <Dots size={indicatorSize} color={indicatorColor} />
        </View>
      ) : null}
      {icon}
      {text}
    </View>
  )
}

/** Blocks the app with a modal while something is in progress. */
function ProgressDialog({ visible, transparent = true, style, ...rest }: ProgressDialogProps) {
  const id = useId()
  return (
    <ModalWindow
      // No animation: while a modal fades out, iPhones can't open another one.
      animationType="none"
      visible={visible}
      transparent={transparent}
      skipsCloseGuard
      {...webProps({ 'aria-labelledby': id })}
    >
      <View style={styles.window}>
        <View nativeID={id} aria-live="polite" style={styles.card}>
          <ProgressView {...rest} style={[styles.content, style]} />
        </View>
      </View>
    </ModalWindow>
  )
}

/** Loading indicator. With an icon and a text, it can also show a result. */
export const Progress = Object.assign(ProgressView, { Dialog: ProgressDialog })

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: {
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    elevation: 3,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)'
  },
  content: { padding: 24, gap: 12 }
})
