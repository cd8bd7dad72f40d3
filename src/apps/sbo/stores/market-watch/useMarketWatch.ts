import { useMemo } from 'react'
import { useAppStates } from '../app-states/useAppStates'
import { createSharedState } from '../createSharedState'
import { useFeatureToggle } from '../flags/useFeatureToggle'
import { isUserSignedUpAfterMWRelease } from '../user/isUserSignedUpAfterMWRelease'
import { useUser } from '../user/useUser'
import { useGetUnreadNotificationsCount } from './useGetUnreadNotificationsCount'

function useBadge() {
  const { unreadNotificationsCount, fetchUnreadNotificationsCount } = useGetUnreadNotificationsCount()
  const isOn = useFeatureToggle().featureFlag?.enableMarketWatch === true
  const { showMarketWatchIntroPopup } = useAppStates()
  const { user } = useUser()
  const isIntroductionDue = showMarketWatchIntroPopup && !isUserSignedUpAfterMWRelease(user)
  /** The buttons that open the menu have a red dot. */
  const showMenuBadge = isOn && (unreadNotificationsCount.unread > 0 || isIntroductionDue)
  return useMemo(
    () => ({ showMenuBadge, unreadNotificationsCount, fetchUnreadNotificationsCount }),
    [showMenuBadge, unreadNotificationsCount, fetchUnreadNotificationsCount]
  )
}

/** Reads the agent, the flags and the app's states, and asks the GraphQL service: it stands below all of those. */
export const [MarketWatchProvider, useMarketWatch] = createSharedState(
  useBadge,
  'useMarketWatch must be used within a MarketWatchProvider'
)
