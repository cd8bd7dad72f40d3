import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { Notifications } from './Notifications'

const Stack = createNativeStackNavigator()

/** The third tab. */
export const NotificationsNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
    <Stack.Screen name="Notifications" component={Notifications} />
  </Stack.Navigator>
)
