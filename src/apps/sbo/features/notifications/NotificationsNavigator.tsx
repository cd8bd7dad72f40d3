/*
 * Gives the notifications tab a native stack with one guarded screen; the stack's header is off,
 * as Notifications draws its own.
 */
import { guardedScreen } from '@core/result-screens/ScreenGuard'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { Notifications } from './Notifications'

const Stack = createNativeStackNavigator()

export const NotificationsNavigator = () => (
  <Stack.Navigator screenLayout={guardedScreen} screenOptions={{ headerShown: false, gestureEnabled: false }}>
    <Stack.Screen name="Notifications" component={Notifications} />
  </Stack.Navigator>
)
