import { Surface, Text } from '@vimble/packages/insights'
import { useSetAtom } from 'jotai'
import { StyleSheet } from 'react-native'
import type { FeedbackRating } from '../enums'
import { feedbackAtom, showFeedbackModalAtom } from '../state/selectionAtoms'
import { useTexts } from '../texts/useTexts'
import { RatingButtons } from './RatingButtons'

/** Asks the agent to rate the insights. A press on a rating opens the feedback form. */
export function GiveFeedback() {
  const t = useTexts()
  const setFeedback = useSetAtom(feedbackAtom)
  const showSheet = useSetAtom(showFeedbackModalAtom)
  const rate = (rating: FeedbackRating) => {
    setFeedback(feedback => ({ ...feedback, rating }))
    showSheet(true)
  }
  return (
    <Surface
      borderWidth={1}
      borderColor="border/inactive/primary"
      borderRadius="large"
      style={styles.card}
      testID="lpi-give-feedback"
    >
      <Text typography="caption/m" style={styles.question}>
        {t('unifiedLPI.feedback_modal.content.title')}
      </Text>
      <RatingButtons testID="lpi-feedback" onRate={rate} />
    </Surface>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  question: { flex: 1 }
})
