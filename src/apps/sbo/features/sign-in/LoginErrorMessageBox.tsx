import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useSlideAnimation } from '@vimble/foundation/useSlideAnimation'
import { useAnnouncement } from '@vimble/text/useAnnouncement'
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions } from 'react-native'
import type { TextId } from '../../base/texts/Texts'
import { translate } from '../../base/texts/translate'
import { Icon } from '../../kit/icons/Icon'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import { ERRORS } from './ERRORS'

const slideDuration = 500
const visibleDuration = 2000

const texts: Partial<Record<string, TextId>> = {
  [ERRORS.ERR_USER_NOT_FOUND]: 'reset_password_error',
  [ERRORS.ERR_INVALID_CREDENTIAL]: 'invalid_credentials_message'
}

export interface Failure {
  error: boolean
  setError: (error: boolean) => void
  /** An error code of the accounts service. */
  message?: string
}

/** Shows an error of the accounts service at the bottom of the screen for a short time. */
export function LoginErrorMessageBox({ error, setError, message = '' }: Failure) {
  const { height } = useWindowDimensions()
  const [isRendered, setRendered] = useState(false)
  if (error && !isRendered) setRendered(true)
  const slide = useSlideAnimation(error, () => setRendered(false), slideDuration)
  const text = translate(texts[message] ?? 'error_reason_general')
  useAnnouncement([error && text])
  const hide = useEffectEvent(() => setError(false))
  useEffect(() => {
    if (!error) return
    const timer = setTimeout(hide, slideDuration + visibleDuration)
    return () => clearTimeout(timer)
  }, [error])

  if (!isRendered) return null
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })
  return (
    <Animated.View role="alert" aria-live="assertive" style={[styles.box, { transform: [{ translateY }] }]}>
      <Icon iconName="alert" style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    gap: 8,
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.9)'
  },
  icon: { fontSize: 24, color: Colors.white },
  text: { ...Fonts.weight300_16, textAlign: 'center', color: Colors.white }
})
