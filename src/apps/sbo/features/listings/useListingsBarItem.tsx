import { useModalQueue } from '@vimble/front/windows'
import { useEffect, useState } from 'react'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import type { BarItem, BarItemState } from '../../kit/Feature'
import { logBottomTab } from '../../kit/logBottomTab'
import { useUser } from '../../stores/user/useUser'
import { ListingTabBarIcon } from './ListingTabBarIcon'

/**
 * Returns whether the agent hasn't seen a hint yet, and a setter for this state. False until the stored value has
 * loaded.
 */
function useUnseen(key: string, isOffered: boolean) {
  const [isUnseen, setUnseen] = useState(false)
  useEffect(() => {
    if (!isOffered) return
    let isActive = true
    records.getItem(key).then(
      seen => isActive && setUnseen(seen !== true),
      () => undefined
    )
    return () => {
      isActive = false
      setUnseen(false)
    }
  }, [key, isOffered])
  return [isUnseen, setUnseen] as const
}

const storeSeen = (key: string) => void records.setItem(key, true).catch(() => undefined)

/** Tab item that tells agents once that their listings have moved to a web page. */
export function useListingsBarItem({ focused, color, openTab }: BarItemState): BarItem {
  const { isListingManagementV3AppEnabled, isUnifiedAdProductAppEnabled } = useUser().user?.featureToggle ?? {}
  const isNew = isListingManagementV3AppEnabled === true && isUnifiedAdProductAppEnabled !== true
  const [hasTip, setTip] = useUnseen(KEY.listingsV3OnboardingTooltip, isNew)
  const [hasDot, setDot] = useUnseen(KEY.listingsV3RedDot, isNew)
  const showTooltip = useModalQueue(hasTip && openTab === 'DashboardNavigator')
  useEffect(() => {
    if (showTooltip) storeSeen(KEY.listingsV3OnboardingTooltip)
  }, [showTooltip])

  return {
    icon: (
      <ListingTabBarIcon
        focused={focused}
        color={color}
        showRedDot={hasDot}
        showTooltip={showTooltip}
        onCloseTooltip={() => setTip(false)}
      />
    ),
    onPress() {
      logBottomTab(AnalyticsString.screen.listings)
      if (!hasDot) return
      setDot(false)
      storeSeen(KEY.listingsV3RedDot)
    }
  }
}
