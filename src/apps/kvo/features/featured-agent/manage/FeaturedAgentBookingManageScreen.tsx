import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FEATURED_AGENT_MANAGE } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { Toolbar } from '../../../kit/header/Toolbar'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { useTheme } from '../../../kit/theme'
import { change } from '../../../stores/change'
import type { TabRoute } from '../../../stores/featured-agent/bookingTabs'
import { getSlotName } from '../../../stores/featured-agent/slots'
import { useStore } from '../../../stores/StoreProvider'
import { SlotTabs } from '../booking/SlotTabs'
import { ExtensionTab } from './ExtensionTab'
import { InsightsTab } from './InsightsTab'
import { ListingPriorityTab } from './ListingPriorityTab'
import { SummaryTab } from './SummaryTab'

export type ManageTabKey = 'summary' | 'insights' | 'priority' | 'extension'

const routes: TabRoute<ManageTabKey>[] = [
  { key: 'summary', title: 'featured_agent.manage.summary' },
  { key: 'insights', title: 'featured_agent.manage.insights' },
  { key: 'priority', title: 'featured_agent.manage.priority' },
  { key: 'extension', title: 'featured_agent.manage.extension' }
]
const indexOf = (key: ManageTabKey) => routes.findIndex(route => route.key === key)

/** Tabs with a booked slot's summary and insights, its priority listings, and the option to extend the booking. */
export const FeaturedAgentBookingManageScreen = observer(() => {
  const { data, tabKey, sectionKey, isPriorityFirst } = useRoute<ScreenRoute<typeof FEATURED_AGENT_MANAGE>>().params
  const { featuredAgent } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  const [index, setIndex] = useState(indexOf(isPriorityFirst ? 'priority' : 'summary'))
  const slot = { slotData: data, tabKey, sectionKey }
  const { extensionRedDotIndicatorStatus: dots } = featuredAgent
  // Key of the slot's red dot. It contains the tab, because slots in different tabs can belong to the same object, such
  // as a district.
  const dot = [tabKey, sectionKey, data.objectId].join(' ')
  const hasRedDot = dots[dot] ?? data.isExtensible === true

  const latestData = useRef(data)
  useEffect(() => {
    latestData.current = data
  }, [data])

  // Reload the slot, because the list may be outdated. Ignore the response if the agent has changed the booking
  // meanwhile.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once when the screen opens
  useEffect(() => {
    void featuredAgent.updateSlotData(
      { slotData: data, tabKey },
      reloadedSlot => reloadedSlot && latestData.current === data && navigation.setParams({ data: reloadedSlot })
    )
  }, [])

  const open = (next: number) => {
    setIndex(next)
    if (routes[next]?.key === 'extension') {
      change(featuredAgent, { extensionRedDotIndicatorStatus: { ...dots, [dot]: false } })
    }
  }
  return (
    <View {...injectViewId('featured-agent-manage')} style={[styles.screen, { backgroundColor: colors.surface }]}>
      <Toolbar
        id="featured-agent-manage"
        iconGoBack={IconDorvelle.icons.Close}
        headerTitle={getSlotName(data, formatMessage)}
      />
      <SlotTabs
        index={index}
        onIndexChange={open}
        routes={routes}
        renderBadge={key =>
          key === 'extension' && hasRedDot ? (
            <View {...injectViewId('extension-red-dot')} style={[styles.dot, { backgroundColor: colors.primary }]} />
          ) : (
            <View />
          )
        }
        renderScene={key => {
          if (key === 'summary') return <SummaryTab {...slot} />
          if (key === 'insights') return <InsightsTab {...slot} />
          if (key === 'priority') return <ListingPriorityTab {...slot} />
          return <ExtensionTab {...slot} jumpTo={next => setIndex(indexOf(next))} />
        }}
      />
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 }, dot: { width: 8, height: 8, margin: 8, borderRadius: 4 } })
