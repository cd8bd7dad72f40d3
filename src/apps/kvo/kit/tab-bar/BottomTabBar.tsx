import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useStore } from '../../stores/StoreProvider'
import { Touchable } from '../press/Touchable'
import { BOTTOM_TAB_HEIGHT } from './bottomTabHeight'
import { type BadgeType, TabBarBadge } from './TabBarBadge'

/** Horizontal start and end of a tab on the bar. */
export interface TabExtent {
  startX: number
  endX: number
}

/** Options of a main tab: those of the navigator, and some of our own. */
export interface TabOptions extends Omit<BottomTabNavigationOptions, 'tabBarLabel'> {
  tabBarLabel?: string
  tabBarTestID?: string
  tabBarAccessibilityLabel?: string
  tabBarBadgeType?: BadgeType
  /**
   * Renders a hint for this tab above the tab bar. `selectedTab` is the name of the open tab. `layout` is the position
   * of this tab, or undefined until the tab has been laid out.
   */
  anchorView?: (tab: { focused: boolean; selectedTab?: string; layout?: TabExtent }) => ReactNode
}

/** Bar with the main tabs. Hidden while the agent is selecting listings. */
export const BottomTabBar = observer(({ state, descriptors, navigation }: BottomTabBarProps) => {
  const store = useStore()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const [extents, setExtents] = useState<Record<string, TabExtent>>({})
  if (store.getIfCreated('listings')?.isMultiselectMode) return null

  const optionsOf = (key?: string) => (key ? descriptors[key]?.options : undefined) as TabOptions | undefined
  const { key: selectedKey, name: selectedTab } = state.routes[state.index] ?? {}
  const { tabBarActiveTintColor, tabBarInactiveTintColor = '' } = optionsOf(selectedKey) ?? {}

  return (
    <Surface
      role="tablist"
      borderTopWidth={1}
      borderColor="border/inactive/primary"
      backgroundColor="fill/neutral/secondary"
      elevation="hard/down/medium"
      style={[styles.bar, { height: BOTTOM_TAB_HEIGHT + bottom, paddingBottom: bottom }]}
    >
      {state.routes.map((route, index) => {
        const options = optionsOf(route.key) ?? {}
        const focused = index === state.index
        const label = options.tabBarLabel ?? options.title ?? route.name ?? ''
        const { tabBarBadge: count, tabBarBadgeType } = options
        const hasCount = count && tabBarBadgeType !== 'dot'

        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
          if (!focused && !event.defaultPrevented) navigation.navigate(route.name)
        }
        const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
          const [startX, endX] = [layout.x, layout.x + layout.width]
          setExtents(known =>
            known[route.key]?.startX === startX && known[route.key]?.endX === endX
              ? known
              : { ...known, [route.key]: { startX, endX } }
          )
        }

        return (
          <Tab
            key={route.key}
            anchor={options.anchorView?.({ focused, selectedTab: selectedTab, layout: extents[route.key] })}
          >
            <Touchable
              role="tab"
              aria-selected={focused}
              accessibilityLabel={hasCount ? formatMessage({ id: 'tab.with_count' }, { name: label, count }) : label}
              testID={options.tabBarTestID ?? options.tabBarAccessibilityLabel}
              style={styles.tab}
              onPress={press}
              onLayout={measure}
            >
              {options.tabBarIcon?.({
                focused,
                color: (focused && tabBarActiveTintColor) || tabBarInactiveTintColor,
                size: 0
              })}
              <TabBarBadge testId={label} value={count} type={tabBarBadgeType} />
              <Text
                typography={focused ? 'caption/m' : 'caption/xs'}
                numberOfLines={1}
                // Larger texts wouldn't fit.
                maxFontSizeMultiplier={1.15}
                style={styles.label}
              >
                {label}
              </Text>
            </Touchable>
          </Tab>
        )
      })}
    </Surface>
  )
})

/** Tab of the main tab bar. `anchor` is a hint for this tab, rendered above the whole bar. */
const Tab = ({ anchor, children }: { anchor: ReactNode; children: ReactNode }) => (
  <>
    <View style={styles.overlay}>{anchor}</View>
    {children}
  </>
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', overflow: 'visible' },
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 8 }
})
