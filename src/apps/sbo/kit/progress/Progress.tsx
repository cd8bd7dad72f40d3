import { useEffectEvent } from '@platform/useEffectEvent'
import { inBrowser } from '@vimble/foundation/inBrowser'
import { spoken } from '@vimble/foundation/spoken'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { type ReactNode, useEffect, useId } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors } from '../styles/Colors'
import { Dots } from './Dots'

interface ProgressProps {
  style?: StyleProp<ViewStyle>
  /** Whether the dots are there. */
  indicator?: boolean
  indicatorSize?: number
  indicatorColor?: string
  icon?: ReactNode
  text?: ReactNode
  /** Called once, two seconds after the first drawing. */
  onAnimationFinished?: () => void
}

interface ProgressDialogProps extends ProgressProps {
  visible: boolean
  transparent?: boolean
}

const LIFE = 2000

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
    const timer = setTimeout(finish, LIFE)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={[styles.column, style]}>
      {indicator ? (
        <View accessible role="progressbar" aria-label={spoken('loading')}>
          <Dots size={indicatorSize} color={indicatorColor} />
        </View>
      ) : null}
      {icon}
      {text}
    </View>
  )
}

/** Covers the app until something has ended. */
function ProgressDialog({ visible, transparent = true, style, ...rest }: ProgressDialogProps) {
  const id = useId()
  return (
    <ModalWindow
      // iPhones open no other window while this one fades out.
      animationType="none"
      visible={visible}
      transparent={transparent}
      isQuiet
      {...inBrowser({ 'aria-labelledby': id })}
    >
      <View style={styles.window}>
        <View nativeID={id} aria-live="polite" style={styles.card}>
          <ProgressView {...rest} style={[styles.content, style]} />
        </View>
      </View>
    </ModalWindow>
  )
}

/** Says that something is going on, or with an icon and a text that it is done. */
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
