/*
 * Draws one review as a card that can be pressed, with initials, name, stars and date, followed by
 * the agency, the message and a reply. The list screen spreads a review into the props and works
 * out the rating, the message and the hidden mark itself. Most of the data may be missing: the
 * agency, message, reply and date are then left out, while the name falls back to a default text.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { timestampDateFormat } from '../../../base/dates/formats'
import { HideReviewIcon } from '../../../kit/icons/HideReviewIcon'
import { Touchable } from '../../../kit/press/Touchable'
import { RatingStarView } from '../../../kit/RatingStarView'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import type { Reply, Review } from '../../../stores/ratings/Review'
import { initialsOf } from './initialsOf'
import { ReplyView } from './ReplyView'

interface RatingCardViewProps {
  onPress: () => void
  customerName?: string | null
  overallRating?: number | null
  /**
   * Missing, null and 0 all leave out the date. The condition below uses `? … : null`, because
   * `receivedTime && …` would pass on the number 0, which React Native can't render outside a
   * text.
   */
  receivedTime?: number | null
  /**
   * The list trims the message, so one of spaces alone arrives as '' and takes no line on the
   * card.
   */
  reviewMessage?: string | null
  /** Despite the name, true for a review that is hidden from visitors. */
  isApproved: boolean
  importedReviewMeta?: Review['importedReviewMeta']
  /**
   * The card shows the first reply and ignores the others.
   */
  replies?: Reply[] | null
  /**
   * Becomes part of the card's view id, so it has to differ between the cards of a list; the list
   * passes `recordId`.
   */
  cardId: string
}

/**
 * The name is trimmed before the fallback, so '  ' becomes '' and shows the default name just as
 * null does.
 */
export function RatingCardView({
  onPress,
  customerName,
  overallRating,
  receivedTime,
  reviewMessage,
  isApproved,
  importedReviewMeta,
  replies,
  cardId
}: RatingCardViewProps) {
  const { reviewCard: themeStyles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  const reply = replies?.[0]
  // Each level may be absent; the line about the provider needs a name at the end of the chain.
  const agencyName = importedReviewMeta?.agency?.displayName
  return (
    <Touchable
      id={`agent-rating-review-card-${cardId}`}
      style={[themeStyles.container, styles.card]}
      withThrottle
      onPress={onPress}
    >
      {isApproved && (
        <View style={styles.line}>
          <HideReviewIcon />
          <Text id="agent-rating-review-card-hide-review" type={Text.types.Caption} style={{ color: colors.warning }}>
            {formatMessage({ id: 'agent_rating_review.review.hidden' })}
          </Text>
        </View>
      )}
      <View style={styles.person}>
        <View aria-hidden style={[styles.initials, { backgroundColor: colors.sunken }]}>
          <Text type={Text.types.BodyBold1}>{initialsOf(customerName)}</Text>
        </View>
        <View style={styles.words}>
          <Text id="agent-rating-review-name" type={Text.types.BodyBold1} numberOfLines={1}>
            {customerName?.trim() || formatMessage({ id: 'agent_rating_review.customer_name.default' })}
          </Text>
          <View style={styles.line}>
            <RatingStarView rating={overallRating} starSize={10} leftSpacing={6} locationdTestId="review-list" />
            {receivedTime ? (
              <Text id="agent-rating-review-date" type={Text.types.Caption} style={themeStyles.date}>
                {timestampDateFormat(receivedTime)}
              </Text>
            ) : null}
          </View>
        </View>
      </View>
      {agencyName ? (
        <Text id="agent-rating-review-agency-name" type={Text.types.Caption}>
          {formatMessage({ id: 'agent_rating_review.review.provided_by' }, { agencyName })}
        </Text>
      ) : null}
      {reviewMessage ? (
        <Text id="agent-rating-review-description" numberOfLines={2}>
          {reviewMessage}
        </Text>
      ) : null}
      {reply && <ReplyView reply={reply} />}
    </Touchable>
  )
}

/**
 * The radius of 20 is half of 40, which makes the initials' box a circle, so change these
 * together. `flex: 1` limits the name to the width beside the circle, where `numberOfLines` can
 * shorten it.
 */
const styles = StyleSheet.create({
  card: { rowGap: 8, marginHorizontal: 16, marginVertical: 6 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  person: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  initials: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, rowGap: 2 }
})
