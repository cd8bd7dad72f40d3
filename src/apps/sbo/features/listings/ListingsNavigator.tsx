import { guardedScreen } from '@core/result-screens/ScreenGuard'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { translate } from '../../base/texts/translate'
import { SectionPlaceholder } from '../../kit/progress/SectionPlaceholder'
import { Colors } from '../../kit/styles/Colors'
import { useUser } from '../../stores/user/useUser'
import { Listing } from './overview/lazyListing'

const Listings = lazyComponent(async () => (await import('./list/Listings')).Listings, SectionPlaceholder)
const ListingManagementV3 = lazyComponent(
  async () => (await import('./web/ListingManagementV3')).ListingManagementV3,
  SectionPlaceholder
)

const Stack = createNativeStackNavigator<{ Listings: undefined; Listing: { listingId: string } }>()

/** The tab with the agent's listings. */
export function ListingsNavigator() {
  const isOnPage = useUser().user?.featureToggle?.isListingManagementV3AppEnabled === true
  return (
    <Stack.Navigator
      screenLayout={guardedScreen}
      screenOptions={{ headerBackButtonDisplayMode: 'minimal', headerTintColor: Colors.black87, animation: 'none' }}
    >
      <Stack.Screen
        name="Listings"
        component={isOnPage ? ListingManagementV3 : Listings}
        options={{ title: translate('listings'), headerShown: false }}
      />
      <Stack.Screen
        name="Listing"
        component={Listing}
        options={{ headerShown: false }}
        // Use a separate screen for each listing.
        getId={({ params }) => params.listingId}
      />
    </Stack.Navigator>
  )
}
