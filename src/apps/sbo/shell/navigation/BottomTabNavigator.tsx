import { FocusableTab } from '@core/navigation/FocusableTab'
import { useMessagesAboveControls } from '@core/navigation/useFooterLayout'
import { ScreenGuard } from '@core/result-screens/ScreenGuard'
import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useCallback, useEffect } from 'react'
import { translate } from '../../base/texts/translate'
import { useTabBarHeight } from '../../kit/useTabBarHeight'
import { useAppStates } from '../../stores/app-states/useAppStates'
import { useLeadManagement } from '../../stores/leads/useLeadManagement'
import { BottomNavigation } from './BottomNavigation'
import { tabs } from './tabs'

const Tabs = createBottomTabNavigator()

export function BottomTabNavigator() {
  const { fetchLeadCount } = useLeadManagement()
  const { isBulkActionMode } = useAppStates()
  const barHeight = useTabBarHeight()
  useMessagesAboveControls(isBulkActionMode ? 0 : barHeight)
  useEffect(() => void fetchLeadCount(), [fetchLeadCount])
  // Refresh the number of unread leads when the app returns: live updates only start with the leads tab, and pause in
  // the background.
  useAppStateUtils(useCallback(() => void fetchLeadCount(), [fetchLeadCount]))
  return (
    <Tabs.Navigator
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => (
        <FocusableTab>
          <ScreenGuard>{children}</ScreenGuard>
        </FocusableTab>
      )}
      tabBar={props => <BottomNavigation {...props} />}
    >
      {tabs.map(({ name, component, label }) => (
        <Tabs.Screen key={name} name={name} component={component} options={{ title: translate(label) }} />
      ))}
    </Tabs.Navigator>
  )
}
