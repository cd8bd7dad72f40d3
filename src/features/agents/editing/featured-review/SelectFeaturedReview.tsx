import { LongList, type LongListProps } from '@vimble/list/LongList'
import { Divider, Text, useVimble } from '@vimble/packages/agent-profile'
import { RadioGroup } from '@vimble/packages/agent-profile/RadioGroup'
import { StyleSheet } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { FeaturedReviewItem } from './FeaturedReviewItem'

interface FeaturedReviewEntry {
  id: string
  title: string
  /** Formatted for display. */
  date: string
  reviewText: string
  rating: number
}

interface SelectFeaturedReviewProps extends Omit<LongListProps<FeaturedReviewEntry>, 'data' | 'renderItem'> {
  /** Index of the selected review. */
  value?: number
  onValueChange: (index: number) => void
  data?: readonly FeaturedReviewEntry[]
  isLoading?: boolean
}

export function SelectFeaturedReview({
  value,
  onValueChange,
  data = [],
  isLoading = false,
  ...rest
}: SelectFeaturedReviewProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  return (
    <RadioGroup value={value} onValueChange={index => index !== undefined && onValueChange(index)}>
      <LongList
        showsVerticalScrollIndicator={false}
        keyExtractor={({ id }, index) => `${id}-${index}`}
        ItemSeparatorComponent={Divider}
        ListEmptyComponent={
          isLoading ? null : (
            <Text typography="caption/xs" style={[styles.centred, { padding: spacing('x5') }]}>
              {t('edit_featured_review_empty')}
            </Text>
          )
        }
        {...rest}
        data={data}
        renderItem={({ item: { id, title, date, reviewText, rating }, index }) => (
          <RadioGroup.Radio
            value={index}
            testID={`radio-${id}`}
            style={{ paddingHorizontal: spacing('x4'), paddingVertical: spacing('x5') }}
          >
            <FeaturedReviewItem
              title={title}
              date={date}
              reviewText={reviewText}
              rating={rating}
              style={styles.texts}
            />
          </RadioGroup.Radio>
        )}
      />
    </RadioGroup>
  )
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' }, texts: { flex: 1 } })
