import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { late } from '@vimble/foundation/late'
import { Colors } from '../../kit/styles/Colors'
import { ListingsActionProgressDialog } from './actions/ListingsActionProgressDialog'

const Listings = late(async () => (await import('./list/Listings')).Listings)

const Stack = createNativeStackNavigator()

/** The second tab. */
export const ListingsNavigator = () => (
  <>
    <Stack.Navigator
      screenOptions={{ headerBackButtonDisplayMode: 'minimal', headerTintColor: Colors.black87, animation: 'none' }}
    >
      <Stack.Screen name="Listings" component={Listings} options={{ headerShown: false }} />
    </Stack.Navigator>
    <ListingsActionProgressDialog />
  </>
)
