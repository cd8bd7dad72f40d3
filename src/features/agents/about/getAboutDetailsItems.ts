import type { AgentProfileEntity } from '@core/database/AgentProfileEntity'
import type { Glyph } from '@vimble/icon/Glyph'
import { GlobusMapEarthGlobeOutline } from '@vimble/icons/GlobusMapEarthGlobeOutline'
import { MedalTrophyBadgeWinnerWinOutline } from '@vimble/icons/MedalTrophyBadgeWinnerWinOutline'
import { SellResidentialSellResidentialOutline } from '@vimble/icons/SellResidentialSellResidentialOutline'
import { StarFavoriteAwardFill } from '@vimble/icons/StarFavoriteAwardFill'
import { StarFavoriteAwardOutline } from '@vimble/icons/StarFavoriteAwardOutline'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import type { Translate } from '../texts/useAgentsTranslation'

export interface AboutItem {
  fact: 'rating' | 'experience' | 'transactions' | 'languages'
  text: string
  icon: Glyph
  color?: ColorToken
  onPress?: () => void
}

interface AboutActions {
  onTransactionsPress?: () => void
  onRatingsAndReviewsPress?: () => void
  onEditLanguagesPress?: () => void
}

/** Number of years for which the marketplace counts transactions. */
const countedYears = 3

/** Returns the whole years since a date, or 0 if it is invalid. */
function yearsSince(date: string): number {
  const [start, today] = [new Date(date), new Date()]
  const months = (today.getFullYear() - start.getFullYear()) * 12 + today.getMonth() - start.getMonth()
  return Math.max(0, Math.floor((months - (today.getDate() < start.getDate() ? 1 : 0)) / 12)) || 0
}

/** Returns the known facts about an agent, in display order. */
export function getAboutDetailsItems(
  t: Translate,
  reviewsAndRatings: AgentProfileEntity['reviewsAndRatings'],
  workingSince: string | null | undefined,
  agentLanguages: AgentProfileEntity['agentLanguages'],
  totalTransactions: number | undefined,
  { onTransactionsPress, onRatingsAndReviewsPress, onEditLanguagesPress }: AboutActions
): AboutItem[] {
  const items: AboutItem[] = []

  if (reviewsAndRatings) {
    const { averageRating: ratings, numberOfRatings: reviews } = reviewsAndRatings
    items.push(
      reviews > 0
        ? {
            fact: 'rating',
            text: t('ratings_and_reviews', { ratings, reviews, count: reviews }),
            icon: StarFavoriteAwardFill,
            color: 'icon/brand/gold',
            onPress: onRatingsAndReviewsPress
          }
        : { fact: 'rating', text: t('ratings_and_reviews_no_reviews'), icon: StarFavoriteAwardOutline }
    )
  }
  if (workingSince) {
    const years = yearsSince(workingSince)
    const length = years > 1 ? 'plural' : years === 1 ? 'singular' : 'less_than_one'
    items.push({
      fact: 'experience',
      text: t(`agent_work_experience_${length}`, { years }),
      icon: MedalTrophyBadgeWinnerWinOutline
    })
  }
  if (totalTransactions) {
    items.push({
      fact: 'transactions',
      text: t('agent_total_transactions', { count: totalTransactions, years: countedYears }),
      icon: SellResidentialSellResidentialOutline,
      onPress: onTransactionsPress
    })
  }
  if (agentLanguages) {
    items.push({
      fact: 'languages',
      text: t('agent_languages_spoken', { languages: agentLanguages.map(({ language }) => language).join(', ') }),
      icon: GlobusMapEarthGlobeOutline,
      onPress: onEditLanguagesPress
    })
  }
  return items
}
