import { QuarloEventLocation, useQuarloAnalytics } from '@feature/quarlo/useQuarloAnalytics'
import { LpiEntrySource } from '@feature/unified-lpi/LpiEntrySource'
import { injectViewId } from '@platform/react/injectViewId'
import { useFocusEffect } from '@react-navigation/native'
import { scrollPaddingForBars } from '@vimble/front/scrollPaddingForBars'
import type { Glyph } from '@vimble/icon/Glyph'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { Fragment, useCallback } from 'react'
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isSG } from '../../base/constants/build'
import { LEXMIRE, LISTING_OVERVIEW, MARKET_WATCH_LIST_SCREEN, QUARLO_SCREEN } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { knownScreens } from '../../base/navigation/knownScreens'
import type { RouteName } from '../../base/navigation/Routes'
import { useUnreadNotifications } from '../../kit/hooks/useUnreadNotifications'
import { toolsLexmire, toolsListingPerformance, toolsMarketWatch, toolsQuarlo } from '../../kit/images/tools'
import { Line } from '../../kit/Line'
import { openURL } from '../../kit/links/openURL'
import { EmptyState } from '../../kit/message/EmptyState'
import { BOTTOM_TAB_HEIGHT, SNACKBAR_SPACE } from '../../kit/tab-bar/bottomTabHeight'
import { useTheme } from '../../kit/theme'
import { type DataTool, DataTools, hasDataTools } from '../../kit/tools/DataTools'
import { ToolsCard } from '../../kit/tools/ToolsCard'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import { useHasQuarlo } from './useHasQuarlo'
import { useScoutvale } from './useScoutvale'
import { useToolsEvent } from './useToolsEvent'

interface ToolEntry {
  id: 'lexmire' | 'quarlo' | 'listing_performance' | 'market_watch'
  /** Name in analytics. */
  name: string
  screen: RouteName
  isAvailable: boolean
  image: Glyph
  count?: number
  open: () => void
}

const dataToolNames: Record<DataTool, string> = {
  scoutvale: 'Scoutvale',
  'project-insights': 'Project insights',
  'unit-insights': 'Unit insights'
}

/** The agent's tools for market data and for their own listings. */
export const ToolsScreen = observer(() => {
  const store = useStore()
  const { colors } = useTheme()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  const sendToolsEntryPointClickedEvent = useToolsEvent()
  const scoutvaleOnPress = useScoutvale()
  const entries = useEntries()
  useUnreadNotifications()
  const hasQuarlo = useHasQuarlo()
  // Agents who have seen Quarlo on this screen don't need the tooltip that leads here.
  useFocusEffect(
    useCallback(() => {
      if (hasQuarlo) change(store.appState, { hasQuarloOnboardingTooltipShown: true })
    }, [store, hasQuarlo])
  )

  const openDataTool = (tool: DataTool, open: () => void) => {
    if (tool === 'scoutvale') return void scoutvaleOnPress()
    open()
    sendToolsEntryPointClickedEvent(dataToolNames[tool])
  }
  const hasData = hasDataTools(store)

  const content = { paddingTop: top, paddingBottom: bottom + BOTTOM_TAB_HEIGHT + SNACKBAR_SPACE }
  return (
    <ScrollView
      {...injectViewId('tools')}
      style={[styles.screen, scrollPaddingForBars(content), { backgroundColor: colors.surface }]}
      contentContainerStyle={content}
    >
      <StatusBar barStyle="dark-content" backgroundColor={colors.surface} />
      <View style={{ padding: spacing('x4') }}>
        <Text role="heading" typography="title/s">
          {formatMessage({ id: 'tools.title' })}
        </Text>
      </View>
      <Line />
      <DataTools title={formatMessage({ id: 'tools.market_data' })} onPress={openDataTool} />
      {entries.map(({ id, name, image, count, open }, index) => (
        <Fragment key={id}>
          {(hasData || index > 0) && <Line />}
          <View {...injectViewId(`tools-${id}`)} style={{ padding: spacing('x4') }}>
            <ToolsCard
              title={formatMessage({ id: `tools.${id}.title` })}
              description={formatMessage({ id: `tools.${id}.description` })}
              image={image}
              notificationCount={count}
              onPress={() => {
                open()
                sendToolsEntryPointClickedEvent(name)
              }}
            />
          </View>
        </Fragment>
      ))}
      {!hasData && entries.length === 0 && (
        <EmptyState
          {...injectViewId('tools-none')}
          title={formatMessage({ id: 'tools.none.title' })}
          body={formatMessage({ id: 'tools.none.description' })}
          style={{ padding: spacing('x8') }}
        />
      )}
    </ScrollView>
  )
})

/** Returns the agent's other tools, except for those whose screens aren't part of this build. */
function useEntries(): ToolEntry[] {
  const store = useStore()
  const hasQuarlo = useHasQuarlo()
  const { trackEntryClick } = useQuarloAnalytics(store.auth.data?.user.agentId)
  const flags = store.features.data
  const entries: ToolEntry[] = [
    {
      id: 'lexmire',
      name: 'Lexmire',
      screen: LEXMIRE,
      isAvailable: isSG,
      image: toolsLexmire,
      open: () => openURL(LEXMIRE, {})
    },
    {
      id: 'quarlo',
      name: 'Quarlo',
      screen: QUARLO_SCREEN,
      isAvailable: hasQuarlo,
      image: toolsQuarlo,
      open: () => {
        trackEntryClick(QuarloEventLocation.ToolsTab)
        openURL(QUARLO_SCREEN, {})
      }
    },
    {
      id: 'listing_performance',
      name: 'Listing performance',
      screen: LISTING_OVERVIEW,
      isAvailable: !!flags['unified-listing-overview-app'],
      image: toolsListingPerformance,
      open: () => openURL(LISTING_OVERVIEW, { entrySource: LpiEntrySource.ToolsListingPerformance })
    },
    {
      id: 'market_watch',
      name: 'Market watch',
      screen: MARKET_WATCH_LIST_SCREEN,
      isAvailable: !!flags['enable-market-watch-app'],
      image: toolsMarketWatch,
      count: store.getIfAvailable('marketWatchService')?.totalUnreadNotificationsCount,
      open: () => openURL(MARKET_WATCH_LIST_SCREEN)
    }
  ]
  return entries.filter(({ isAvailable, screen }) => isAvailable && knownScreens.has(screen))
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
