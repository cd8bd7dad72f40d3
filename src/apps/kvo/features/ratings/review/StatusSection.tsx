import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { timestampDateFormat } from '../../../base/dates/formats'
import { Button } from '../../../kit/button/Button'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { Colors } from '../../../kit/theme'
import type { Review } from '../../../stores/ratings/Review'
import { statusEntries } from './reviewStatus'

interface StatusSectionProps {
  review: Review
  onAppeal: () => void
}

/** Status history of the review. The agent can appeal once, and only while the review is public. */
export function StatusSection({ review, onAppeal }: StatusSectionProps) {
  const { formatMessage } = useLocalize()
  const entries = statusEntries(review)
  if (entries.length === 0) return null
  return (
    <View style={styles.section}>
      <Text id="agent-rating-review-detail-status-title" role="heading" type={Text.types.SubHeading}>
        {formatMessage({ id: 'common.status' })}
      </Text>
      {entries.map(({ key, time, icon, color, text }) => (
        <View key={key} style={styles.entry}>
          <IconDorvelle name={icon} style={[styles.icon, { color }]} />
          <Text
            id="agent-rating-review-detail-status-text"
            isParsedText
            parsedTextProps={{ parse: [dimmedText] }}
            style={styles.text}
          >
            {formatMessage({ id: text }, { date: timestampDateFormat(time)?.replaceAll(' ', '\u00a0') ?? '' })}
          </Text>
        </View>
      ))}
      {!review.challenge && !review.rejectedTime && (
        <Button
          id="arr-appeal-detail-cta"
          type={Button.types.Bordered}
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'agent_rating_review.detail.appeal.review' }) }}
          withThrottle
          onPress={onAppeal}
        />
      )}
    </View>
  )
}

const withoutTags = (text: string) => text.replaceAll(/<\/?b>/g, '')
const dimmedText = { pattern: /<b>.*<\/b>/, style: { color: Colors.dustyGray }, renderText: withoutTags }

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  entry: { flexDirection: 'row', columnGap: 12 },
  icon: { fontSize: 20 },
  text: { flex: 1 }
})
