import { ListingOverviewNavigator } from '@feature/listing-overview/ListingOverviewNavigator'
import { useNavigation } from '@react-navigation/native'
import { showAlert } from '../../base/dialogs/showAlert'
import { openScreen } from '../../base/navigation/openScreen'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import { UNIFIED_LPI } from '../../base/navigation/screenNames'
import { useUser } from '../../stores/user/useUser'

/** How all listings of the signed-in agent perform. */
export function SboListingOverviewNavigator() {
  const { user } = useUser()
  const { goBack } = useNavigation<ScreenNavigation>()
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
