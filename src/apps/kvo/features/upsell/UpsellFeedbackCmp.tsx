import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { UpsellFeedback } from '../../stores/ad-products/upsellContent'

/** Asks the agent once for feedback on the offer. */
export function UpsellFeedbackCmp({ onFeedback }: { onFeedback: (feedback: UpsellFeedback) => void }) {
  const { formatMessage } = useLocalize()
  const [submitted, setSubmitted] = useState<UpsellFeedback>(UpsellFeedback.None)
  if (submitted !== UpsellFeedback.None) {
    return (
      <Text role="status" typography="body/s" style={styles.text}>
        {formatMessage({ id: 'upsell.feedback.thanks' })}
      </Text>
    )
  }
  return (
    <View style={styles.box}>
      <Text typography="body/s" style={styles.text}>
        {formatMessage({ id: 'upsell.feedback.question' })}
      </Text>
      <View style={styles.row}>
        {([UpsellFeedback.Positive, UpsellFeedback.Negative] as const).map(feedback => (
          <Button
            key={feedback}
            {...injectViewId(`upsell-feedback-${feedback}`)}
            small
            type="secondary"
            onPress={() => {
              setSubmitted(feedback)
              onFeedback(feedback)
            }}
          >
            <Button.Text>{formatMessage({ id: `upsell.feedback.${feedback}` })}</Button.Text>
          </Button>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { gap: 8 },
  text: { textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 }
})
