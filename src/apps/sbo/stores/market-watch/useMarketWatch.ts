import { useCallback, useEffect, useMemo } from 'react'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import { useAppStates } from '../app-states/useAppStates'
import { createSharedState } from '../createSharedState'
import { useFeatureToggle } from '../flags/useFeatureToggle'
import { isUserSignedUpAfterMWRelease } from '../user/isUserSignedUpAfterMWRelease'
import { useUser } from '../user/useUser'
import { useGetUnreadNotificationsCount } from './useGetUnreadNotificationsCount'

/** The introduction is over for good once the agent has been there. */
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
  /** The buttons that open the menu have a red dot. */
  const showMenuBadge = isOn && (unreadNotificationsCount.unread > 0 || isIntroductionDue)
  return useMemo(
    () => ({ showMenuBadge, unreadNotificationsCount, fetchUnreadNotificationsCount, endIntroduction }),
    [showMenuBadge, unreadNotificationsCount, fetchUnreadNotificationsCount, endIntroduction]
  )
}

/** Reads the agent, the flags and the app's states, and asks the GraphQL service: it stands below all of those. */
export const [MarketWatchProvider, useMarketWatch] = createSharedState(
  useBadge,
  'useMarketWatch must be used within a MarketWatchProvider'
)
