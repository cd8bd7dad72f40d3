import { useWhenOnline } from '@platform/network/useWhenOnline'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { AGENT_RATING_REVIEW } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { knownScreens } from '../../base/navigation/knownScreens'
import { useStore } from '../../stores/StoreProvider'
import { IconDorvelle } from '../icons/IconDorvelle'
import { openURL } from '../links/openURL'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface RatingEntryViewProps {
  /** Where the rating is shown. Passed to the reviews screen. */
  entrySource: string
}

/** Shows the agent's average rating. Pressing it opens the reviews. If the request fails, only the star is shown. */
export const RatingEntryView = observer(({ entrySource }: RatingEntryViewProps) => {
  const { ratingEntry } = useTheme()
  const { formatMessage } = useLocalize()
  const { agentRatingReview, profile } = useStore()
  const { fetchReviewOverview, fetchReviewOverviewInfo, agentReviewOverview } = agentRatingReview
  useEffect(() => {
    void fetchReviewOverview()
  }, [fetchReviewOverview])
  // The home screen's header stays mounted, so without this retry, the rating would be missing after an offline start.
  const recover = useEffectEvent(() => {
    if (fetchReviewOverviewInfo.error) void fetchReviewOverview()
  })
  useWhenOnline(recover)

  if (fetchReviewOverviewInfo.loading || profile.profileData.webUser?.accountRule?.accountType !== 'NORMAL') return null
  const isKnown = !fetchReviewOverviewInfo.error && !!agentReviewOverview
  const rating = isKnown ? (agentReviewOverview.responseData?.averageRating ?? 0) : undefined
  return (
    <Touchable
      id="rating-entry-view"
      accessibilityLabel={
        rating === undefined
          ? formatMessage({ id: 'rating_entry.reviews' })
          : formatMessage({ id: 'rating_entry.rating' }, { rating })
      }
      hitSlop={10}
      // Without the reviews screen, the rating can't be pressed.
      disabled={!knownScreens.has(AGENT_RATING_REVIEW)}
      style={ratingEntry.container}
      onPress={() => openURL(AGENT_RATING_REVIEW, { entrySource })}
    >
      <IconDorvelle name={IconDorvelle.icons.RatingStar} style={ratingEntry.icon} />
      {rating !== undefined && (
        <Text type={Text.types.BodyRegular3} style={ratingEntry.text}>
          {rating}
        </Text>
      )}
    </Touchable>
  )
})
