import { useCallback, useEffect, useMemo } from 'react'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import { useAppStates } from '../app-states/useAppStates'
import { createSharedState } from '../createSharedState'
import { useFeatureToggle } from '../flags/useFeatureToggle'
import { isUserSignedUpAfterMWRelease } from '../user/isUserSignedUpAfterMWRelease'
import { useUser } from '../user/useUser'
import { useGetUnreadNotificationsCount } from './useGetUnreadNotificationsCount'

/** Shows the introduction until the agent has opened market watch once. */
function useIntroduction() {
  const { showMarketWatchIntroPopup, setShowMarketWatchIntroPopup } = useAppStates()
  useEffect(() => {
    records.getItem(KEY.marketWatchOnboardingPopup).then(
      isDue => isDue === false && setShowMarketWatchIntroPopup(false),
      () => undefined
    )
  }, [setShowMarketWatchIntroPopup])
  const endIntroduction = useCallback(() => {
    setShowMarketWatchIntroPopup(false)
    records.setItem(KEY.marketWatchOnboardingPopup, false).catch(() => undefined)
  }, [setShowMarketWatchIntroPopup])
  return { showMarketWatchIntroPopup, endIntroduction }
}

function useBadge() {
  const { unreadNotificationsCount, fetchUnreadNotificationsCount } = useGetUnreadNotificationsCount()
  const isOn = useFeatureToggle().featureFlag?.enableMarketWatch === true
  const { showMarketWatchIntroPopup, endIntroduction } = useIntroduction()
  const { user } = useUser()
  const isIntroductionDue = showMarketWatchIntroPopup && !isUserSignedUpAfterMWRelease(user)
  /** Whether the menu buttons have a red dot. */
  const showMenuBadge = isOn && (unreadNotificationsCount.unread > 0 || isIntroductionDue)
  return useMemo(
    () => ({ showMenuBadge, unreadNotificationsCount, fetchUnreadNotificationsCount, endIntroduction }),
    [showMenuBadge, unreadNotificationsCount, fetchUnreadNotificationsCount, endIntroduction]
  )
}

/**
 * State of the market watch badge. Its provider needs the user, the flags, the app states and the GraphQL client above
 * it.
 */
export const [MarketWatchProvider, useMarketWatch] = createSharedState(
  useBadge,
  'useMarketWatch must be used within a MarketWatchProvider'
)
