/*
 * Shows the introduction to the insights: an animation, a title, a text and a button that offers
 * the tour. The window keeps no state and stores nothing. It reports how the agent left it, and
 * Onboarding then records that the introduction was seen and, after onFinish, starts the tour.
 */
import { Animation } from '@vimble/animation/Animation'
import { Text } from '@vimble/packages/insights'
import { Button } from '@vimble/packages/insights/Button'
import { Modal } from '@vimble/packages/insights/Modal'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useTexts } from '../texts/useTexts'
import { LpiOnboarding } from './LpiOnboarding'

interface OnboardingWindowProps {
  /**
   * Called by the button. It has to remove the window too, because the window doesn't close
   * itself.
   */
  onFinish: () => void
  /** Called if the agent closes the window instead of starting the tour. */
  onClose: () => void
}

export function OnboardingWindow({ onFinish, onClose }: OnboardingWindowProps) {
  const t = useTexts()
  return (
    <Modal useModal onRequestClose={onClose} style={styles.card} testID="lpi-onboarding">
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          <Animation source={LpiOnboarding} style={styles.clip} />
        </View>
        <Text typography="title/s" role="heading" style={styles.text}>
          {t('unifiedLPI.onboarding.title')}
        </Text>
        <Text typography="body/s" color="text/active/secondary" style={styles.text}>
          {t('unifiedLPI.onboarding.body')}
        </Text>
        <Button type="primary" style={styles.button} onPress={onFinish}>
          <Button.Text>{t('unifiedLPI.onboarding.start')}</Button.Text>
        </Button>
      </ScrollView>
    </Modal>
  )
}

/**
 * The picture has the same size as the LpiOnboarding animation, 240 by 160. Change both together
 * to keep the proportions.
 */
const styles = StyleSheet.create({
  card: { flexShrink: 1 },
  content: { padding: 24, gap: 12, alignItems: 'center' },
  picture: { width: 240, height: 160 },
  clip: { width: 240, height: 160 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 12 }
})
