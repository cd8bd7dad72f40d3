import { toLpiEntrySource } from '@feature/unified-lpi/LpiEntrySource'
import { UnifiedLPINavigator } from '@feature/unified-lpi/UnifiedLPINavigator'
import { useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { LEADS, type UNIFIED_LPI } from '../../base/constants/screenNames'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { openURL } from '../../kit/links/openURL'
import { useStore } from '../../stores/StoreProvider'
import { useAgentId } from './useAgentId'

/** Performance of one listing of the signed-in agent. */
export const KvoUnifiedLPINavigator = observer(() => {
  const { features, profile } = useStore()
  const { params } = useRoute<ScreenRoute<typeof UNIFIED_LPI>>()
  const listingId = String(params?.listingId ?? '')
  const { code, accountType } = profile.profileData.webUser?.accountRule ?? {}
  const { unifiedLpiBuyerSearch, unifiedLpiAdProductsMappingApp } = features.data
  return (
    <UnifiedLPINavigator
      key={listingId}
      listingId={listingId}
      agentId={useAgentId()}
      entrySource={toLpiEntrySource(params?.entrySource)}
      packageType={code ?? ''}
      accountType={accountType ?? ''}
      isBuyerSearchEnabled={unifiedLpiBuyerSearch === true}
      isAdProductsMappingEnabled={unifiedLpiAdProductsMappingApp === true}
      onNavigateToLeads={listingId => openURL(LEADS, { listingId, timestamp: Date.now() })}
    />
  )
})
