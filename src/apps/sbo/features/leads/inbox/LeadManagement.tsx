import { useEffectEvent } from '@platform/useEffectEvent'
import { useRoute } from '@react-navigation/native'
import type { LongListHandle } from '@vimble/list/LongList'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import type { LEAD_MANAGEMENT } from '../../../base/navigation/screenNames'
import { useScreenLeave } from '../../../base/navigation/useScreenLeave'
import { RootView } from '../../../kit/RootView'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { useSseEventBridgeListener } from '../live/useSseEventBridgeListener'
import { LEAD_MANAGEMENT_ACTIONS, useLeadManagementAnalytics } from '../useLeadManagementAnalytics'
import { LeadList, type LeadRow } from './LeadList'
import { LeadsHeader } from './LeadsHeader'
import { NewLeadsPrompt } from './NewLeadsPrompt'
import { useNewestLeads } from './useNewestLeads'
import { type Wanted, wantedByRoute } from './wantedByRoute'

/** Applies the filters in the route params. When the agent leaves the tab, restores the previous ones. */
function useRouteParams() {
  const { params } = useRoute<ScreenRoute<typeof LEAD_MANAGEMENT>>()
  const leads = useLeadManagement()
  const { filterState, searchPreferences, searchText } = leads
  const [asked, setAsked] = useState<{ wanted: Wanted; own: Wanted }>()
  const show = ({ filters, search, searchText: text }: Wanted) => {
    leads.setFilterState(filters)
    leads.handelSearchPreferences(search)
    leads.handelSearchText(text)
    leads.clearSearchData()
  }
  const take = useEffectEvent((wanted: Wanted) => {
    setAsked({ wanted, own: asked?.own ?? { filters: filterState, search: searchPreferences, searchText } })
    show(wanted)
  })
  useEffect(() => {
    const wanted = wantedByRoute(params)
    if (wanted) take(wanted)
  }, [params])
  useScreenLeave(() => {
    setAsked(undefined)
    // Don't restore anything if the agent has changed the filters since then.
    const isUntouched = asked?.wanted.filters === filterState && asked.wanted.search === searchPreferences
    if (isUntouched) show(asked.own)
  }, asked !== undefined)
}

/** The leads tab. */
export function LeadManagement() {
  const { leads, leadsError, isLeadsLoading, newLeadEventDetails, refreshLeads } = useLeadManagement()
  const readNewest = useNewestLeads()
  const { sendEvent } = useLeadManagementAnalytics()
  const list = useRef<LongListHandle<LeadRow>>(null)
  useRouteParams()
  // The tab stays mounted, so it also receives new leads while another one is open.
  useSseEventBridgeListener(true)

  const land = useEffectEvent(() => {
    void refreshLeads()
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_LANDING)
  })
  useEffect(land, [])

  // Show the first leads without the prompt: nobody looks for a button next to "No leads here".
  const isFirst = newLeadEventDetails.length > 0 && leads.length === 0 && !isLeadsLoading && !leadsError
  useEffect(() => {
    if (isFirst) void refreshLeads()
  }, [isFirst, refreshLeads])

  const showNewLeads = async () => {
    await readNewest()
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }
  return (
    <RootView enforcedTopInset>
      <LeadsHeader />
      <View style={styles.list}>
        <LeadList ref={list} />
        {isFirst ? null : <NewLeadsPrompt onPress={() => void showNewLeads()} />}
      </View>
    </RootView>
  )
}

const styles = StyleSheet.create({ list: { flex: 1 } })
