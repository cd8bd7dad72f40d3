import { ThumbsDownThumbHandNoContraOutline } from '@vimble/icons/ThumbsDownThumbHandNoContraOutline'
import { ThumbsUpThumbHandYesProOutline } from '@vimble/icons/ThumbsUpThumbHandYesProOutline'
import { Icon, Surface } from '@vimble/packages/listing-overview'
import { StyleSheet, View } from 'react-native'
import { FeedbackValue } from '../data/useCases'
import { useLocalize } from '../texts/useLocalize'

interface RatingButtonsProps {
  /** The one that is drawn as chosen. */
  value?: FeedbackValue
  testID: string
  onRate: (value: FeedbackValue) => void
}

const ratings = [
  [FeedbackValue.Up, 'up', ThumbsUpThumbHandYesProOutline, 'feedback.good'],
  [FeedbackValue.Down, 'down', ThumbsDownThumbHandNoContraOutline, 'feedback.bad']
] as const

/** Thumbs up, thumbs down. */
export function RatingButtons({ value, testID, onRate }: RatingButtonsProps) {
  const { formatMessage } = useLocalize()
  return (
    <View style={styles.row}>
      {ratings.map(([rating, name, icon, label]) => {
        const isChosen = rating === value
        return (
          <Surface.Pressable
            key={rating}
            role="button"
            aria-label={formatMessage({ id: label })}
            aria-pressed={isChosen}
            backgroundColor={isChosen ? 'fill/neutral/primary' : 'fill/neutral/secondary'}
            borderColor={isChosen ? 'border/active/primary' : 'border/active/secondary'}
            borderWidth={isChosen ? 2 : 1}
            borderRadius="full"
            testID={`${testID}-${name}`}
            style={styles.button}
            onPress={() => onRate(rating)}
          >
            <Icon icon={icon} width={24} height={24} color="icon/active/primary" />
          </Surface.Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' }
})
