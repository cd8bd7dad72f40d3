import { guardedScreen } from '@core/result-screens/ScreenGuard'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { useEffect } from 'react'
import { translate } from '../../base/texts/translate'
import { MenuButton } from '../../kit/menu/MenuButton'
import { SectionPlaceholder } from '../../kit/progress/SectionPlaceholder'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { useMarketWatch } from '../../stores/market-watch/useMarketWatch'
import { Dashboard } from './Dashboard'

const AnnouncementList = lazyComponent(
  async () => (await import('./announcements/AnnouncementList')).AnnouncementList,
  SectionPlaceholder
)
const AnnouncementDetails = lazyComponent(
  async () => (await import('./announcements/AnnouncementDetails')).AnnouncementDetails,
  SectionPlaceholder
)

const Stack = createNativeStackNavigator()

export function DashboardNavigator() {
  const { fetchUnreadNotificationsCount } = useMarketWatch()
  useEffect(() => void fetchUnreadNotificationsCount(), [fetchUnreadNotificationsCount])
  return (
    <Stack.Navigator
      screenLayout={guardedScreen}
      screenOptions={{
        gestureEnabled: false,
        headerTitleStyle: { ...Fonts.weight500_20, fontWeight: 'normal' },
        headerTitleAlign: 'left',
        headerBackButtonDisplayMode: 'minimal',
        headerTintColor: Colors.text
      }}
    >
      <Stack.Screen
        name="Dashboard"
        component={Dashboard}
        options={{ title: translate('dashboard'), headerLeft: () => <MenuButton /> }}
      />
      <Stack.Screen
        name="AnnouncementList"
        component={AnnouncementList}
        options={{ title: translate('dashboard_annoucement') }}
      />
      <Stack.Screen name="AnnouncementDetails" component={AnnouncementDetails} options={{ title: '' }} />
    </Stack.Navigator>
  )
}
