import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { RatingStarView } from '../../../kit/RatingStarView'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { AgentPhoto } from '../AgentPhoto'
import { LearnMore } from './LearnMore'

/** The agent's average rating. Shows dashes until it has loaded. */
export const ReviewOverview = observer(() => {
  const { agentRatingReview, profile } = useStore()
  const { reviewOverview: themeStyles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  const overview = agentRatingReview.agentReviewOverview?.responseData
  const average = overview?.averageRating ?? 0
  return (
    <View style={[themeStyles.container, styles.card]}>
      <AgentPhoto id="review-profile-image" source={profile.profileData.photo?.[0]} size={88} isWhole />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text id="review-average" style={themeStyles.average}>
            {overview ? average : '–'}
          </Text>
          <Text style={{ color: colors.textSecondary }}>
            {formatMessage({ id: 'agent_rating_review.overview.max_rating' })}
          </Text>
        </View>
        <View style={styles.line}>
          {overview && <RatingStarView rating={average} starSize={10} leftSpacing={7} locationdTestId="overview" />}
          <Text type={Text.types.Caption}>
            {formatMessage(
              { id: 'agent_rating_review.overview.reviews' },
              { received: overview ? (overview.reviewsReceived ?? 0) : '–' }
            )}
          </Text>
        </View>
        <LearnMore />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  // Large texts wrap below the photo.
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16, margin: 16, marginBottom: 8 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 140, alignItems: 'flex-start', rowGap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 }
})
