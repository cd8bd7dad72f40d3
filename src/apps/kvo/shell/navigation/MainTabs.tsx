import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useLocalize } from '../../base/contexts/useLocalize'
import { BottomSheetDestination } from '../../kit/bottom-sheet/BottomSheetDestination'
import { BottomTabBar, type TabOptions } from '../../kit/tab-bar/BottomTabBar'
import { tabs } from './tabs'

const Tabs = createBottomTabNavigator()

/** One tab alone needs no bar. */
const hasBar = tabs.length > 1

export function MainTabs() {
  const { formatMessage } = useLocalize()
  return (
    <>
      <Tabs.Navigator
        screenOptions={{ headerShown: false }}
        tabBar={props => (hasBar ? <BottomTabBar {...props} /> : null)}
      >
        {tabs.map(({ name, component, title, ...options }) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={component}
            options={{ title: formatMessage({ id: title }), ...options } satisfies TabOptions as object}
          />
        ))}
      </Tabs.Navigator>
      <BottomSheetDestination />
    </>
  )
}
