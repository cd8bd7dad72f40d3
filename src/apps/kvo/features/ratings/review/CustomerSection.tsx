import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { timestampDateFormat } from '../../../base/dates/formats'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { RatingStarView } from '../../../kit/RatingStarView'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import type { Review } from '../../../stores/ratings/Review'
import { rateHelper } from './rateHelper'

/** The review with its author and date. */
export function CustomerSection({ review: { customerName, receivedTime, ratings } }: { review: Review }) {
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  const overall = ratings?.[0]
  return (
    <View style={styles.section}>
      <View>
        <Text type={Text.types.Caption}>{formatMessage({ id: 'agent_rating_review.detail.customer' })}</Text>
        <View style={styles.person}>
          <IconDorvelle name={IconDorvelle.icons.Training} style={[styles.icon, { color: colors.textSecondary }]} />
          <Text
            id="agent-rating-review-detail-customer-name"
            type={Text.types.BodyBold1}
            numberOfLines={2}
            ellipsizeMode="tail"
            style={styles.name}
          >
            {customerName?.trim() || formatMessage({ id: 'agent_rating_review.profile.name.placeholder' })}
          </Text>
        </View>
      </View>
      <View>
        <Text type={Text.types.Caption}>{formatMessage({ id: 'agent_rating_review.detail.date.received' })}</Text>
        <Text id="agent-rating-review-detail-received-time">{timestampDateFormat(receivedTime) ?? ''}</Text>
      </View>
      <Text role="heading" type={Text.types.SubHeading}>
        {formatMessage({ id: 'agent_rating_review.detail.overall.ratings' })}
      </Text>
      <RatingStarView
        rating={overall?.rating}
        leftSpacing={12}
        subText={rateHelper(formatMessage, overall?.rating)}
        subTextContainerStyle={{ marginTop: 4 }}
        locationdTestId="overall-rating"
      />
      {overall && <Text id="agent-rating-review-detail-overall-rating">{overall.reviewMessage?.trim()}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  person: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  icon: { fontSize: 24 },
  name: { flex: 1 }
})
