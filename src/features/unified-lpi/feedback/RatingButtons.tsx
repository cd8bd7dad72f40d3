import { ThumbsDownThumbHandNoContraOutline } from '@vimble/icons/ThumbsDownThumbHandNoContraOutline'
import { ThumbsUpThumbHandYesProOutline } from '@vimble/icons/ThumbsUpThumbHandYesProOutline'
import { Icon, useVimble } from '@vimble/packages/insights'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native'
import { FeedbackRating } from '../enums'
import { useTexts } from '../texts/useTexts'

interface RatingButtonsProps {
  /** The one that is drawn as chosen. */
  rating?: FeedbackRating
  testID: string
  onRate: (rating: FeedbackRating) => void
}

const button = themedStyle(
  ({ color }: Vimble, isChosen: boolean): ViewStyle => ({
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    borderWidth: isChosen ? 2 : 1,
    borderColor: color(isChosen ? 'border/active/primary' : 'border/active/secondary'),
    backgroundColor: isChosen ? color('fill/neutral/primary') : undefined
  })
)

const ratings = [
  [FeedbackRating.Positive, ThumbsUpThumbHandYesProOutline, 'unifiedLPI.feedback_modal.useful'],
  [FeedbackRating.Negative, ThumbsDownThumbHandNoContraOutline, 'unifiedLPI.feedback_modal.not_useful']
] as const

/** Thumbs up, thumbs down. */
export function RatingButtons({ rating, testID, onRate }: RatingButtonsProps) {
  const t = useTexts()
  const vimble = useVimble()
  return (
    <View style={styles.row}>
      {ratings.map(([value, icon, label]) => (
        <Pressable
          key={value}
          role="button"
          aria-label={t(label)}
          aria-pressed={value === rating}
          testID={`${testID}-${value}`}
          style={button(vimble, value === rating)}
          onPress={() => onRate(value)}
        >
          <Icon icon={icon} color={value === rating ? 'icon/active/primary' : 'icon/active/secondary'} />
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 } })
