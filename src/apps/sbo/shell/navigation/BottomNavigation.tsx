import { injectViewId } from '@platform/react/injectViewId'
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { translate } from '../../base/texts/translate'
import type { Tab } from '../../kit/Feature'
import { Touchable } from '../../kit/press/Touchable'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { TabBarBadge } from '../../kit/TabBarBadge'
import { Text } from '../../kit/text/Text'
import { useTabBarHeight } from '../../kit/useTabBarHeight'
import { useAppStates } from '../../stores/app-states/useAppStates'
import { useLeadManagement } from '../../stores/leads/useLeadManagement'
import { tabs } from './tabs'

interface TabItemProps {
  name: string
  tab: Tab
  openTab: string
  open: () => void
}

function TabItem({ name, tab, openTab, open }: TabItemProps) {
  const { fetchLeadCount } = useLeadManagement()
  const focused = name === openTab
  const color = focused ? Colors.primaryBrandingColor : Colors.black60
  const { icon, badge, onPress } = tab.useBarItem({ focused, color, openTab })
  const label = translate(tab.label)

  const press = () => {
    open()
    void fetchLeadCount()
    onPress?.()
  }
  return (
    <Touchable
      {...injectViewId(tab.testId)}
      role="tab"
      aria-selected={focused}
      aria-label={badge ? translate('tab_with_count', { name: label, count: badge }) : label}
      style={styles.tab}
      onPress={press}
    >
      <View>
        {icon}
        <TabBarBadge badgeNumber={badge} testIdObj={injectViewId(`${name}-tabbar-badge-label`)} />
      </View>
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </Text>
    </Touchable>
  )
}

/** The tab bar. Hidden while the agent selects listings for a bulk action. */
export function BottomNavigation({ state, navigation }: BottomTabBarProps) {
  const height = useTabBarHeight()
  const { bottom } = useSafeAreaInsets()
  const openTab = state.routes[state.index]!.name
  if (useAppStates().isBulkActionMode) return null
  return (
    <View role="tablist" style={[styles.bar, { height, paddingBottom: bottom }]}>
      {state.routes.map(({ key, name }) => {
        const tab = tabs.find(each => each.name === name)
        const open = () => {
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
          if (name !== openTab && !event.defaultPrevented) navigation.navigate(name)
        }
        return tab && <TabItem key={key} {...{ name, tab, openTab, open }} />
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Colors.tapBarBorder, backgroundColor: Colors.white },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  label: { ...Fonts.weight500_12 }
})
