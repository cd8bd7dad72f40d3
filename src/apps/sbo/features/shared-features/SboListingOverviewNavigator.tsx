import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { ALO_CATEGORY, ALO_EVENT, AloAction, AloClientType } from '@feature/listing-overview/analyticsNames'
import { ListingOverviewNavigator } from '@feature/listing-overview/ListingOverviewNavigator'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { Platform } from 'react-native'
import { showAlert } from '../../base/dialogs/showAlert'
import { openScreen } from '../../base/navigation/openScreen'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import { UNIFIED_LPI } from '../../base/navigation/screenNames'
import { useUser } from '../../stores/user/useUser'

/** Performance report for all listings of the signed-in agent. */
export function SboListingOverviewNavigator() {
  const { user } = useUser()
  const { goBack } = useNavigation<ScreenNavigation>()
  const track = useScreenEventTracker()
  const trackOpening = useEffectEvent(() =>
    track(ALO_EVENT, {
      label: AloAction.ClickAloViewPerformanceReport,
      category: ALO_CATEGORY,
      agentId: user?.id,
      client_type: AloClientType.Sbo,
      market: AloClientType.Sbo,
      platform: Platform.OS
    })
  )
  useEffect(() => void trackOpening(), [])
  return (
    <ListingOverviewNavigator
      agentId={String(user?.id ?? '')}
      onBack={goBack}
      onViewInsights={({ listingId }) => openScreen(UNIFIED_LPI, { listingId })}
      showExportError={() => showAlert('Export Failed', 'Something went wrong while exporting. Please try again.')}
      showFeedbackSuccess={() => showAlert('Feedback', 'Thanks for your feedback')}
    />
  )
}
