import { VerifiedAgentCardSize } from '@feature/verified-agent/card/kinds'
import { injectViewId } from '@platform/react/injectViewId'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { scrollPaddingForBars } from '@vimble/front/scrollPaddingForBars'
import { observer } from 'mobx-react-lite'
import { type ComponentProps, useDeferredValue } from 'react'
import { Animated, RefreshControl, ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { VERIFIED_AGENT_PAGE } from '../../base/constants/agentVerification'
import { EDIT_PROFILE } from '../../base/constants/screenNames'
import { useCollapsibleHeader } from '../../base/contexts/useCollapsibleHeader'
import { useLocalize } from '../../base/contexts/useLocalize'
import { knownScreens } from '../../base/navigation/knownScreens'
import { Button } from '../../kit/button/Button'
import { useConditionalNavigationToCreateListing } from '../../kit/create-listing/useConditionalNavigationToCreateListing'
import { Header } from '../../kit/header/Header'
import { Hints } from '../../kit/hints'
import { useReloadProfileOnFocus } from '../../kit/hooks/useReloadProfileOnFocus'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { BOTTOM_TAB_HEIGHT, SNACKBAR_SPACE } from '../../kit/tab-bar/bottomTabHeight'
import { Text } from '../../kit/text/Text'
import { Platform, useTheme } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'
import { tooltipBottom } from './hints/tooltipBottom'
import { useDashboard } from './useDashboard'
import { WidgetFactory } from './widgets/WidgetFactory'
import { WidgetPlaceholder } from './widgets/WidgetPlaceholder'

const VerifiedAgentCard = lazyComponent(
  async () => (await import('../../kit/verified-agent/VerifiedAgentCardWithModal')).VerifiedAgentCardWithModal,
  undefined,
  { isUnseen: true }
)

/** Index of the home tab among the tabs with collapsible headers. */
const tab = 0
const headerHeight = 72

/** The agent's dashboard, with its widgets. */
export const HomeScreen = observer(() => {
  const { colors, homeWidget } = useTheme()
  const { formatMessage } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  const { onScroll, onScrollEndDrag, onContentSizeChange, animation, setVisible } = useCollapsibleHeader()
  const { navigateToCreateListing } = useConditionalNavigationToCreateListing()
  const { isRefreshing, refresh } = useDashboard()
  // The profile photo may have been changed in another tab.
  useReloadProfileOnFocus()

  const headerOffset = animation(tab).interpolate({ inputRange: [0, 1], outputRange: [0, -headerHeight] })
  const contentTop = Math.max(top + headerHeight, tooltipBottom.get()) + 8
  const content = { paddingTop: contentTop, paddingBottom: bottom + BOTTOM_TAB_HEIGHT + SNACKBAR_SPACE }
  return (
    <View {...injectViewId('home')} style={[styles.screen, { backgroundColor: colors.background }]}>
      <StatusBar barStyle="dark-content" backgroundColor={colors.surface} />
      {/* The header comes first for keyboards and screen readers. */}
      <View style={styles.below}>
        <Animated.View
          style={[
            styles.header,
            { paddingTop: top, backgroundColor: colors.surface, transform: [{ translateY: headerOffset }] }
          ]}
          onFocus={() => setVisible(true, tab)}
        >
          <Header />
        </Animated.View>
        <ScrollView
          style={scrollPaddingForBars(content)}
          contentContainerStyle={[styles.content, content]}
          scrollEventThrottle={16}
          onScroll={onScroll(tab)}
          onScrollEndDrag={onScrollEndDrag(tab)}
          onContentSizeChange={onContentSizeChange(tab)}
          refreshControl={
            Platform.platform === 'web' ? undefined : (
              <RefreshControl refreshing={isRefreshing} progressViewOffset={top + headerHeight} onRefresh={refresh} />
            )
          }
        >
          <Button
            id="home-create-listing"
            icon={{ name: IconDorvelle.icons.OutlinePlus }}
            title={{ name: formatMessage({ id: 'home.create_listing' }) }}
            style={homeWidget.margins}
            onPress={navigateToCreateListing}
          />
          {/* The card's bottom sheet links to the agent's profile. */}
          {knownScreens.has(EDIT_PROFILE) && (
            <VerifiedAgentCard
              cardSize={VerifiedAgentCardSize.Large}
              pageTitle={VERIFIED_AGENT_PAGE.Dashboard}
              style={homeWidget.margins}
            />
          )}
          <Widgets />
        </ScrollView>
      </View>
      {/* Keeps the status bar readable above scrolled content. */}
      <View style={[styles.header, { height: top, backgroundColor: colors.surface }]} />
      <Hints />
    </View>
  )
})

const Widgets = observer(() => {
  const { dashboard } = useStore()
  const { homeWidget } = useTheme()
  const { formatMessage } = useLocalize()
  const { isKnown, hasFailed, isLoading, layout, widgets, fetch } = dashboard
  if (isKnown) return <VisibleWidgetsFirst layout={layout} widgets={widgets} />
  if (!hasFailed || isLoading) {
    return ['first', 'second', 'third'].map(name => <WidgetPlaceholder key={name} id={`home-placeholder-${name}`} />)
  }
  return (
    <View {...injectViewId('home-error')} style={[homeWidget.margins, styles.error]}>
      <Text role="heading" type={Text.types.SubHeading}>
        {formatMessage({ id: 'generic.server.error.title' })}
      </Text>
      <Text style={styles.centred}>{formatMessage({ id: 'generic.server.error.desc' })}</Text>
      <Button
        id="home-retry"
        type={Button.types.Bordered}
        title={{ name: formatMessage({ id: 'common.refresh' }) }}
        onPress={fetch}
      />
    </View>
  )
})

/** Minimum height of most widgets. */
const widgetHeight = 240

/** Renders the widgets in view first, and the others afterwards. */
function VisibleWidgetsFirst({ layout, widgets }: Required<ComponentProps<typeof WidgetFactory>>) {
  const inView = Math.floor(useWindowDimensions().height / widgetHeight)
  return <WidgetFactory layout={useDeferredValue(layout, layout.slice(0, inView))} widgets={widgets} />
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  below: { flex: 1, zIndex: 0 },
  content: { flexGrow: 1, rowGap: 16 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  error: { alignItems: 'center', rowGap: 12, paddingVertical: 48 },
  centred: { textAlign: 'center' }
})
