import { useEffectEvent } from '@platform/useEffectEvent'
import { useRoute } from '@react-navigation/native'
import type { LongListHandle } from '@vimble/list/LongList'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import type { LEAD_MANAGEMENT } from '../../../base/navigation/screenNames'
import { RootView } from '../../../kit/RootView'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { useSseEventBridgeListener } from '../live/useSseEventBridgeListener'
import { LEAD_MANAGEMENT_ACTIONS, useLeadManagementAnalytics } from '../useLeadManagementAnalytics'
import { LeadList, type LeadRow } from './LeadList'
import { LeadsHeader } from './LeadsHeader'
import { NewLeadsPrompt } from './NewLeadsPrompt'
import { wantedByRoute } from './wantedByRoute'

/** Lets the list show what the route's parameters name, whenever new ones arrive. */
function useRouteParams() {
  const { params } = useRoute<ScreenRoute<typeof LEAD_MANAGEMENT>>()
  const { setFilterState, handelSearchPreferences, handelSearchText, clearSearchData } = useLeadManagement()
  useEffect(() => {
    const wanted = wantedByRoute(params)
    if (!wanted) return
    setFilterState(wanted.filters)
    handelSearchPreferences(wanted.search)
    handelSearchText(wanted.searchText)
    clearSearchData()
  }, [params, setFilterState, handelSearchPreferences, handelSearchText, clearSearchData])
}

/** The agent's leads. */
export function LeadManagement() {
  const { refreshLeads } = useLeadManagement()
  const { sendEvent } = useLeadManagementAnalytics()
  const list = useRef<LongListHandle<LeadRow>>(null)
  useRouteParams()
  // The tab stays mounted: new leads are heard of in the others, too.
  useSseEventBridgeListener(true)

  const land = useEffectEvent(() => {
    void refreshLeads()
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_LANDING)
  })
  useEffect(land, [])

  const showNewLeads = async () => {
    await refreshLeads()
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }
  return (
    <RootView enforcedTopInset>
      <LeadsHeader />
      <View style={styles.list}>
        <LeadList ref={list} />
        <NewLeadsPrompt onPress={() => void showNewLeads()} />
      </View>
    </RootView>
  )
}

const styles = StyleSheet.create({ list: { flex: 1 } })
