import { webProps } from '@vimble/foundation/webProps'
import { type ReactNode, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Route, TabView } from 'react-native-tab-view'
import { useTheme } from '../theme'
import { TabBar, type TabBarOptions } from './TabBar'

interface ScrollableTabsProps<T extends Route> extends TabBarOptions<T> {
  /** Index of the open page. Update it in `onIndexChanged`. */
  index?: number
  onIndexChanged: (index: number) => void
  routes: T[]
  renderScene: (scene: { route: T }) => ReactNode
}

/** Swipeable pages under a row of tabs. A page renders when it is first opened. */
export function ScrollableTabs<T extends Route>({
  index = 0,
  onIndexChanged,
  routes,
  renderScene,
  ...options
}: ScrollableTabsProps<T>) {
  const { scrollableTabs } = useTheme()
  const navigationState = useMemo(() => ({ index, routes }), [index, routes])
  return (
    <TabView
      lazy
      navigationState={navigationState}
      onIndexChange={onIndexChanged}
      keyboardDismissMode="on-drag"
      style={scrollableTabs.tabViewContainer}
      renderTabBar={strip => <TabBar {...strip} {...options} />}
      renderScene={({ route }) => (
        // Make hidden pages inert, so that the keyboard focus can't reach them.
        <View style={styles.page} {...webProps({ inert: routes[index] !== route })}>
          {renderScene({ route })}
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
