import { injectViewId } from '@platform/react/injectViewId'
import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { useAnnouncement } from '@vimble/text/useAnnouncement'
import { useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet } from 'react-native'
import { useValue } from '../../base/hooks/useValue'
import { Loader } from '../Loader'
import { Colors } from '../theme/Colors'

interface FeedbackOverlayProps {
  text: string
  icon?: Glyph
  /** Shows a spinner instead of the icon. */
  isLoader?: boolean
  /** Fades the message out after 8 seconds. It only comes back if the component mounts again. */
  animated?: boolean
}

/** Message in the middle of the screen about something in progress or completed. */
export function FeedbackOverlay({ text, icon, isLoader = false, animated = false }: FeedbackOverlayProps) {
  const { spacing } = useVimble()
  const opacity = useValue(new Animated.Value(1))
  const [hasFaded, setFaded] = useState(false)
  useAnnouncement([text])

  useEffect(() => {
    if (!animated) return
    const timer = setTimeout(() => {
      const fade = Animated.timing(opacity, { toValue: 0, duration: 500, useNativeDriver: Platform.OS !== 'web' })
      fade.start(() => setFaded(true))
    }, 8000)
    return () => clearTimeout(timer)
  }, [opacity, animated])

  if (hasFaded) return null
  return (
    <Animated.View style={[styles.layer, { padding: spacing('x4'), opacity }]}>
      <Surface
        {...injectViewId('feedback-overlay-loading')}
        role="status"
        accessibilityLiveRegion="polite"
        backgroundColor="fill/active/tertiary"
        borderRadius="medium"
        elevation="soft/down/medium"
        style={[styles.card, { padding: spacing('x6'), gap: spacing('x3') }]}
      >
        {isLoader && <Loader size="large" color={Colors.white} />}
        {!isLoader && icon && <Icon icon={icon} width={40} height={40} color="icon/active/tertiary" />}
        <Text
          {...injectViewId('feedback-overlay-text')}
          typography="label/l"
          color="text/active/tertiary"
          numberOfLines={1}
        >
          {text}
        </Text>
      </Surface>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'center', justifyContent: 'center' },
  card: { maxWidth: '100%', alignItems: 'center' }
})
