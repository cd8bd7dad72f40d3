import { useReturnToApp } from '@platform/app/useReturnToApp'
import { injectViewId } from '@platform/react/injectViewId'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type FEATURED_AGENT, FEATURED_AGENT_ONBOARDING } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { useFaUtils } from '../../../kit/hooks/useFaUtils'
import { useTabLeave } from '../../../kit/hooks/useTabLeave'
import { first } from '../../../kit/links/parseQuery'
import { ScrollableTabs } from '../../../kit/pages/ScrollableTabs'
import { useTheme } from '../../../kit/theme'
import { change } from '../../../stores/change'
import { FeaturedAgentTabKeys } from '../../../stores/featured-agent/keys'
import { useStore } from '../../../stores/StoreProvider'
import { Onboarding } from '../onboarding/lazyOnboarding'
import { NewTag } from './NewTag'
import { PrimeCredits } from './PrimeCredits'
import { SlotList } from './SlotList'
import { SlotSearch } from './SlotSearch'

/** Opens the tab and slot of a deep link. The slot is cleared when the agent switches to another tab of the app. */
function useLink() {
  const { featuredAgent } = useStore()
  const { params } = useRoute<ScreenRoute<typeof FEATURED_AGENT>>()
  const linkedText = useRef<string>(undefined)
  useTabLeave(() => {
    const isUntouched = linkedText.current === featuredAgent.searchText
    linkedText.current = undefined
    if (!isUntouched) return
    featuredAgent.clearSearch()
    change(featuredAgent, { searchText: '' })
  })
  const open = useEffectEvent(({ tabKey = '', ...link }: NonNullable<typeof params>) => {
    const index = featuredAgent.tabsConfig.TABS.findIndex(tab => tab.tabKey === tabKey)
    if (index < 0) return
    featuredAgent.changeIndex(index)
    const [text, slotType] = [first(link.query) ?? '', first(link.slotType)]
    const objectId = first(link.objectId) || (tabKey === FeaturedAgentTabKeys.Others ? slotType : undefined)
    if (!objectId) return
    linkedText.current = text
    change(featuredAgent, { searchText: text })
    void featuredAgent.searchQuery({ text, tabKey, objectId, isTextBasedSearch: !!text })
  })
  useEffect(() => {
    if (params) open(params)
  }, [params])
}

/** Screen on which agents find slots to be featured in. */
export const FeaturedAgentScreen = observer(() => {
  const { appState, featuredAgent } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { featuredAgent: themeStyles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  const { top } = useSafeAreaInsets()
  const { activeTabIndex, tabsConfig } = featuredAgent
  const routes = useMemo(
    () => tabsConfig.ROUTES.map(({ key, title }) => ({ key, title: formatMessage({ id: title }) })),
    [tabsConfig, formatMessage]
  )

  useLink()
  const { fetchFaData, fetchOpenSlots } = useFaUtils()
  const refresh = useEffectEvent(fetchFaData)
  useFocusEffect(
    useCallback(() => {
      refresh()
      if (appState.hasFeaturedAgentOnboardingShown) return
      let isInFront = true
      // Load the onboarding's code first. If that fails, don't open the onboarding, because an empty screen would cover
      // the tabs.
      Onboarding.load().then(
        () => isInFront && navigation.navigate(FEATURED_AGENT_ONBOARDING),
        () => undefined
      )
      return () => {
        isInFront = false
      }
    }, [appState, navigation])
  )
  // Only reload the slots, because `CreditsReloader` reloads the credits.
  const reloadSlots = useEffectEvent(fetchOpenSlots)
  useReturnToApp(
    useCallback(() => {
      if (navigation.isFocused()) reloadSlots()
    }, [navigation])
  )
  return (
    <View {...injectViewId('featured-agent')} style={[themeStyles.container, { paddingTop: top }]}>
      <View style={[styles.header, { backgroundColor: colors.surface }]}>
        <PrimeCredits />
        <SlotSearch />
      </View>
      <ScrollableTabs
        index={activeTabIndex}
        onIndexChanged={featuredAgent.changeIndex}
        routes={routes}
        isSearchVisible={false}
        renderBadge={({ route }) => (route.key === FeaturedAgentTabKeys.Mrt ? <NewTag /> : <View />)}
        renderScene={({ route }) =>
          // Only render the open tab, because the store holds the slots of one tab at a time.
          route.key === routes[activeTabIndex]?.key ? <SlotList tabKey={route.key} /> : null
        }
      />
    </View>
  )
})

const styles = StyleSheet.create({ header: { zIndex: 1, paddingHorizontal: 16, paddingVertical: 8, rowGap: 8 } })
