import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { late } from '@vimble/foundation/late'
import { LEAD_MANAGEMENT } from '../../base/navigation/screenNames'

const LeadManagement = late(async () => (await import('./inbox/LeadManagement')).LeadManagement)

const Stack = createNativeStackNavigator()

/** The fourth tab. */
export const LeadNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
    <Stack.Screen name={LEAD_MANAGEMENT} component={LeadManagement} />
  </Stack.Navigator>
)
