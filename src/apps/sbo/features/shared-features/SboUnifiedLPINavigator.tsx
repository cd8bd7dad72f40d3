import { UnifiedLPINavigator } from '@feature/unified-lpi/UnifiedLPINavigator'
import { useRoute } from '@react-navigation/native'
import { openScreen } from '../../base/navigation/openScreen'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { LEAD_MANAGEMENT, type UNIFIED_LPI } from '../../base/navigation/screenNames'
import { useUser } from '../../stores/user/useUser'

/** What one listing of the signed-in agent brings in. */
export function SboUnifiedLPINavigator() {
  const { user } = useUser()
  const { params } = useRoute<ScreenRoute<typeof UNIFIED_LPI>>()
  const listingId = String(params?.listingId ?? '')
  return (
    <UnifiedLPINavigator
      key={listingId}
      listingId={listingId}
      agentId={String(user?.id ?? '')}
      isBuyerSearchEnabled={user?.featureToggle?.isUnifiedLpiBuyerSearchEnabled === true}
      isAdProductsMappingEnabled={user?.featureToggle?.isUnifiedLpiAdProductsMappingAppEnabled === true}
      onNavigateToLeads={id => openScreen(LEAD_MANAGEMENT, { listingId: id })}
    />
  )
}
