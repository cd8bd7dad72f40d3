import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

export type ListingOverviewRoutes = { Home: undefined; Search: undefined }

export type ListingOverviewNavigation = NativeStackNavigationProp<ListingOverviewRoutes>
