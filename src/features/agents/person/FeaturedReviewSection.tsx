import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import { PageSection } from '../frame/PageSection'
import { hasScreen } from '../navigation/lazyScreens'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { ExpandableButton } from '../parts/ExpandableButton'
import { agentProfileAtom } from '../state/profileAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { AGENT_PROFILE_CATEGORY, useProfileEvents } from '../useProfileEvents'
import { Rating } from './Rating'

/** Section with the featured review, which the agent has selected. */
export function FeaturedReviewSection() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const track = useScreenEventTracker()
  const report = useProfileEvents()
  const navigation = useAgentsNavigation()
  const { accountType, featuredReviews } = useAtomValue(agentProfileAtom) ?? {}
  const { 'overall-rating': rating, reviewText } = featuredReviews ?? {}
  const isLocked = !featuredReviews
  const isEmpty = !rating
  const canEdit = hasScreen(isLocked ? Screen.PackUpgrade : Screen.EditFeaturedReview)
  if (accountType === 'CORPORATE' || (isEmpty && !canEdit)) return null

  const edit = () => {
    // The upgrade screen translates this name.
    if (isLocked) return navigation.push(Screen.PackUpgrade, { feature: 'Featured Review' })
    report('click_update_featured_review')
    navigation.push(Screen.EditFeaturedReview)
  }
  return (
    <PageSection
      variant="primary"
      testID="featured-review-section"
      borderRadius="medium"
      title={t('featured_review')}
      accessoryRight={rating ? <Rating value={rating} /> : undefined}
      editBtnProps={canEdit ? { isEmpty, isLocked, onPress: edit } : undefined}
      style={{ margin: spacing('x4') }}
    >
      {reviewText ? (
        <ExpandableButton
          text={reviewText}
          surroundTextWithQuotes
          title={t('featured_review')}
          onReadMorePress={() =>
            track(AGENT_PROFILE_CATEGORY, {
              label: 'read_more_from_featured_review',
              action: 'click_read_more_from_featured_review'
            })
          }
        />
      ) : null}
    </PageSection>
  )
}
