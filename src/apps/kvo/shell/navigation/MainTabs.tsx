import { FocusableTab } from '@core/navigation/FocusableTab'
import { useMessagesAboveControls } from '@core/navigation/useFooterLayout'
import { ScreenGuard } from '@core/result-screens/ScreenGuard'
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useRoute } from '@react-navigation/native'
import { type LazyComponent, waitingScreenContext } from '@vimble/foundation/lazyComponent'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect } from 'react'
import { Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useAnalytics } from '../../base/hooks/useAnalytics'
import { BottomSheetDestination } from '../../kit/bottom-sheet/BottomSheetDestination'
import { LoadingScreen } from '../../kit/navigation/LoadingScreen'
import { BottomTabBar } from '../../kit/tab-bar/BottomTabBar'
import { BOTTOM_TAB_HEIGHT } from '../../kit/tab-bar/bottomTabHeight'
import { useStore } from '../../stores/StoreProvider'
import { SlidingBar } from './SlidingBar'
import { tabOnPress } from './tabOnPress'
import { tabs } from './tabs'

const Tabs = createBottomTabNavigator()

const LoadingTab = ({ children }: { children?: ReactNode }) => {
  const { name } = useRoute()
  return (
    <LoadingScreen title={tabs.find(tab => tab.name === name)?.title} isTab>
      {children}
    </LoadingScreen>
  )
}

const lazyTabNames = new Set<string>(tabs.filter(({ component }) => 'load' in component).map(({ name }) => name))

const layout = ({ route, children }: { route: { name: string }; children: ReactNode }) => (
  <FocusableTab>
    <ScreenGuard>
      <waitingScreenContext.Provider value={lazyTabNames.has(route.name) ? LoadingTab : null}>
        {children}
      </waitingScreenContext.Provider>
    </ScreenGuard>
  </FocusableTab>
)

/** Main tabs of the app. Re-renders when the tabs' store data changes, but without re-rendering the screens inside. */
export const MainTabs = observer(function MainTabs() {
  const store = useStore()
  const { formatMessage } = useLocalize()
  const analytics = useAnalytics()
  const shown = tabs.filter(({ isAvailable }) => !isAvailable || isAvailable(store))
  // A single tab doesn't need a tab bar.
  const hasBar = shown.length > 1
  useTabBarInFront(hasBar)
  usePreloadedTabs()
  return (
    <>
      <Tabs.Navigator
        backBehavior="history"
        screenOptions={{ headerShown: false }}
        screenLayout={layout}
        tabBar={props => {
          const { routes, index } = props.state
          const tab = tabs.findIndex(({ name }) => name === routes[index]?.name)
          return hasBar ? (
            <SlidingBar tab={tab}>
              <BottomTabBar {...props} />
            </SlidingBar>
          ) : null
        }}
      >
        {shown.map(({ name, component, title, options, onPress }) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={component}
            // Cast, because our tab bar supports more options than the navigator's types.
            options={{
              title: formatMessage({ id: title }),
              ...((typeof options === 'function' ? options(store) : options) as object)
            }}
            listeners={tabOnPress(name, { store, analytics, onPress })}
          />
        ))}
      </Tabs.Navigator>
      <BottomSheetDestination />
    </>
  )
})

/** Preloads the other tabs' scripts in browsers, so that the tabs also open after the connection is lost. */
function usePreloadedTabs() {
  useEffect(() => {
    if (Platform.OS !== 'web') return
    const timer = setTimeout(async () => {
      for (const { component } of tabs) {
        if ('load' in component) await (component as LazyComponent<object>).load().catch(() => undefined)
      }
    }, 3000)
    return () => clearTimeout(timer)
  }, [])
}

/** Positions snackbars and other messages above the tab bar, unless another screen covers the bar. */
function useTabBarInFront(hasBar: boolean) {
  const { bottom } = useSafeAreaInsets()
  useMessagesAboveControls(hasBar ? bottom + BOTTOM_TAB_HEIGHT : 0)
}
