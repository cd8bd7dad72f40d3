import { webProps } from '@vimble/foundation/webProps'
import { type ReactElement, type ReactNode, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TabRoute } from '../../../stores/featured-agent/bookingTabs'
import { TabBar } from './TabBar'

interface SlotTabsProps<Key extends string> {
  index: number
  onIndexChange: (index: number) => void
  routes: readonly TabRoute<Key>[]
  renderScene: (key: Key) => ReactNode
  renderBadge?: (key: Key) => ReactElement
}

/** Tabs with the details of a slot. Pages are rendered lazily. */
export function SlotTabs<Key extends string>({
  index,
  onIndexChange,
  routes,
  renderScene,
  renderBadge
}: SlotTabsProps<Key>) {
  const { formatMessage } = useLocalize()
  const navigationState = useMemo(
    () => ({ index, routes: routes.map(({ key, title }) => ({ key, title: formatMessage({ id: title }) })) }),
    [index, routes, formatMessage]
  )
  return (
    <TabView
      lazy
      navigationState={navigationState}
      onIndexChange={onIndexChange}
      renderTabBar={strip => (
        <TabBar {...strip} renderBadge={renderBadge && (({ route }) => renderBadge(route.key as Key))} />
      )}
      renderScene={({ route }) => (
        // Keep the keyboard focus out of the hidden pages.
        <View style={styles.page} {...webProps({ inert: routes[index]?.key !== route.key })}>
          {renderScene(route.key as Key)}
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
