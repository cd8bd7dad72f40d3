import { Text, useVimble } from '@vimble/packages/agent-profile'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Rating } from '../../person/Rating'

interface FeaturedReviewItemProps extends ViewProps {
  title: string
  date: string
  reviewText: string
  rating: number
}

export function FeaturedReviewItem({ title, date, reviewText, rating, style, ...rest }: FeaturedReviewItemProps) {
  const { spacing } = useVimble()
  return (
    <View {...rest} style={[{ gap: spacing('x3') }, style]}>
      <View style={[styles.top, { gap: spacing('x3') }]}>
        <View style={[styles.title, { gap: spacing('x2') }]}>
          <Text typography="label/s">{title}</Text>
          <Rating value={rating} />
        </View>
        <Text typography="caption/xs" color="text/active/secondary" style={styles.date}>
          {date}
        </Text>
      </View>
      <Text typography="body/xs">{reviewText}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  date: { flexShrink: 0 }
})
