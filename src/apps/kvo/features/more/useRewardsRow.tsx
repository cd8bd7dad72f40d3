import { PROFILE_VIEW_REWARDS } from '../../base/analytics/eventNames'
import { COUNTRY, Countries } from '../../base/constants/build'
import { SUMMIT_CLUB_REWARDS } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { numberWithCommas } from '../../base/formats/numbers'
import { useAnalytics } from '../../base/hooks/useAnalytics'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import { ItemMenu } from '../../kit/choice/ItemMenu'
import { useTheme } from '../../kit/theme'
import { Platform } from '../../kit/theme/Platform'
import { useStore } from '../../stores/StoreProvider'
import { AVAILABLE_REWARD_TIERS, getIsHighestTier, REWARD_TIER_ICON_MAP } from './rewards'

const hasRow = COUNTRY !== Countries.Sg && COUNTRY !== Countries.My

/** Returns the row with the agent's tier in the rewards programme. At present, no market shows it. */
export function useRewardsRow(navigation: Pick<ScreenNavigation, 'navigate'>) {
  const { rewardsData } = useStore().profile
  const { summitClubRewards } = useTheme()
  const { formatMessage } = useLocalize()
  const { profileActionsAnalytics } = useAnalytics()
  const tier = AVAILABLE_REWARD_TIERS.find(code => code === rewardsData?.tier?.code)
  if (!hasRow || !rewardsData?.id || !tier) return null

  const id = getIsHighestTier(tier) ? 'summit_club_rewards.row_title_no_points' : 'summit_club_rewards.row_title'
  const values = {
    tier: Platform.Capitalize(tier.toLowerCase()),
    points: numberWithCommas(rewardsData.rewardPoint ?? 0)
  }
  return (
    <ItemMenu
      id="more-ad-credit-consumption"
      iconName={REWARD_TIER_ICON_MAP[tier]}
      iconStyle={summitClubRewards[tier].rowIcon}
      title={formatMessage({ id }, values)}
      showNextIndicator
      onPress={() => {
        profileActionsAnalytics.sendAnalytics(PROFILE_VIEW_REWARDS)
        navigation.navigate(SUMMIT_CLUB_REWARDS)
      }}
    />
  )
}
