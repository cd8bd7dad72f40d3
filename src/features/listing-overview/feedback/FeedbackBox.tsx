import { Surface, Text } from '@vimble/packages/listing-overview'
import { useSetAtom } from 'jotai'
import { StyleSheet } from 'react-native'
import type { FeedbackValue } from '../data/useCases'
import { feedbackAtom, isFeedbackOpenAtom } from '../state/feedbackAtoms'
import { useLocalize } from '../texts/useLocalize'
import { RatingButtons } from './RatingButtons'

/** Row in the list that asks the agent to rate the overview. A press on a rating opens the feedback form. */
export function FeedbackBox() {
  const { formatMessage } = useLocalize()
  const setFeedback = useSetAtom(feedbackAtom)
  const setOpen = useSetAtom(isFeedbackOpenAtom)
  const rate = (value: FeedbackValue) => {
    setFeedback(feedback => ({ ...feedback, value }))
    setOpen(true)
  }
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      borderColor="border/inactive/primary"
      borderWidth={1}
      borderRadius="large"
      testID="performance-feedback-box"
      style={styles.box}
    >
      <Text typography="caption/m" style={styles.question}>
        {formatMessage({ id: 'feedback.question' })}
      </Text>
      <RatingButtons testID="feedback-thumbs" onRate={rate} />
    </Surface>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16, marginBottom: 12, padding: 16 },
  question: { flex: 1 }
})
